import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { hasStackScreen } from './stackScreens';

type Navigator = Pick<NavigationProp<ParamListBase>, 'getState' | 'getParent'>;

/**
 * Whether the app has a route that can be opened from here, and the screen in it, so that nothing
 * leads to one it lacks.
 */
export function hasRoute(from: Navigator, name: string, screen?: string): boolean {
  let navigator: Navigator | undefined = from;
  while (navigator) {
    if (navigator.getState().routeNames.includes(name)) {
      return screen === undefined || hasStackScreen(name, screen);
    }
    navigator = navigator.getParent();
  }
  return false;
}
