import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { SavePocketRoutes } from '../routes';

/** Between the screens of one pocket. */
export const useSavePocketNavigation = () => useNavigation<NavigationProp<SavePocketRoutes>>();
