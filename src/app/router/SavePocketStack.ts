import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { savePocketScreens } from './savePocketScreens';

export const SavePocketStack = createNativeStackNavigator({
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: savePocketScreens,
}).getComponent();
