import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { hasRoute } from './hasRoute';
import type { RestOf, RouteName, Target } from './Target';

/**
 * Gives what opens a target that can't be reached from everywhere: a tab that not every customer has, a
 * page that the back end names, the app itself from a partner's checkout. Where it can't be, it gives
 * nothing, so that nothing looks as if it led there.
 */
export function useOpener() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return ([name, params]: Target): (() => void) | undefined =>
    hasRoute(navigation, name, params)
      ? () => navigation.navigate(name as string, params)
      : undefined;
}

/** Gives what opens a target that is always there. */
export function useOpenRoute<Name extends RouteName>(name: Name, ...[params]: RestOf<Name>) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () => navigation.navigate(name as string, params);
}
