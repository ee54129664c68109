import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { CardStackLayout } from '@/modules/cards/CardStackLayout';
import { cardScreens } from './cardScreens';

export const CardStack = createNativeStackNavigator({
  layout: CardStackLayout,
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: cardScreens,
}).getComponent();
