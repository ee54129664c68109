import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { payLaterScreens } from './payLaterScreens';

export const PayLaterStack = createNativeStackNavigator({
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: payLaterScreens,
}).getComponent();
