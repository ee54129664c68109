/*
 * Gives navigation typed to the profile's routes, so the compiler checks route names and params.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ProfileRoutes } from './routes';

export type ProfileNavigation = NativeStackNavigationProp<ProfileRoutes>;

export const useProfileNavigation = () => useNavigation<ProfileNavigation>();
