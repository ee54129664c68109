import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { CardStackLayout } from '@/modules/debitCard/CardStackLayout';
import { cardScreens } from './cardScreens';

export const CardStack = createNativeStackNavigator({
  layout: CardStackLayout,
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: cardScreens,
}).getComponent();
