import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SignInRoutes } from './routes';

export const useSignInNavigation = () => useNavigation<NativeStackNavigationProp<SignInRoutes>>();
