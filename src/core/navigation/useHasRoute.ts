import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { hasRoute } from './hasRoute';

export const useHasRoute = (name: string, screen?: string): boolean =>
  hasRoute(useNavigation<NavigationProp<ParamListBase>>(), name, screen);
