/*
 * Types the navigation object once, so that screen names and params are checked against
 * AccountRecoveryRoutes.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AccountRecoveryRoutes } from './routes';

export const useAccountRecoveryNavigation = () =>
  useNavigation<NativeStackNavigationProp<AccountRecoveryRoutes>>();
