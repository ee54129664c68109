import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PasscodeSignInRoutes, SignInRoutes } from './routes';

export const useSignInNavigation = () => useNavigation<NativeStackNavigationProp<SignInRoutes>>();

/** The same where a returning customer is asked for the passcode. */
export const usePasscodeSignInNavigation = () =>
  useNavigation<NativeStackNavigationProp<PasscodeSignInRoutes>>();
