import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type Navigator = Pick<NavigationProp<ParamListBase>, 'getState' | 'getParent'>;

/** Whether the app has a route that can be opened from here, so that nothing leads to one it lacks. */
export function hasRoute(from: Navigator, name: string): boolean {
  let navigator: Navigator | undefined = from;
  while (navigator) {
    if (navigator.getState().routeNames.includes(name)) return true;
    navigator = navigator.getParent();
  }
  return false;
}
