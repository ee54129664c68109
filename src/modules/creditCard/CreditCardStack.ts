import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { creditCardScreens } from './screens';

export const CreditCardStack = createNativeStackNavigator({
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: creditCardScreens,
}).getComponent();
