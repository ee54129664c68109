import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { hasRoute } from './hasRoute';
import type { RestOf, RouteName, ScreenOf, Target } from './Target';

/**
 * Gives what opens a target: nothing while the app lacks it, so that nothing looks as if it led there.
 */
export function useOpener() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return ([name, params]: Target): (() => void) | undefined =>
    hasRoute(navigation, name, params)
      ? // A stack that is open already follows each record of parameters once.
        () => navigation.navigate(name as string, params && { ...params })
      : undefined;
}

/** The same for one that is known from the start. */
export const useOpenRoute = <Name extends RouteName>(name: Name, ...rest: RestOf<Name>) =>
  useOpener()([name, ...rest] as unknown as Target);

export const useHasRoute = <Name extends RouteName>(name: Name, screen?: ScreenOf<Name>): boolean =>
  hasRoute(useNavigation<NavigationProp<ParamListBase>>(), name, { screen });
