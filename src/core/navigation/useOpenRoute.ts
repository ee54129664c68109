import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { hasRoute } from './hasRoute';

/** Opens a route. Nothing while the app lacks it, so that nothing looks as if it led there. */
export function useOpenRoute(
  name: string,
  params?: { screen?: string; [name: string]: unknown },
): (() => void) | undefined {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return hasRoute(navigation, name, params?.screen)
    ? // A stack that is open already follows each record of parameters once.
      () => navigation.navigate(name, params && { ...params })
    : undefined;
}

export const useHasRoute = (name: string, screen?: string): boolean =>
  hasRoute(useNavigation<NavigationProp<ParamListBase>>(), name, screen);
