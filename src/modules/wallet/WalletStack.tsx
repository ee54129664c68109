import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { walletScreens } from './screens';

export const WalletStack = createNativeStackNavigator({
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens: walletScreens,
}).getComponent();
