import { type NavigationAction, StackActions } from '@react-navigation/native';
import { hasRoute, hasStackScreen, type Navigator } from './hasRoute';

/** A place of the signed-in app. */
export type Landing = { name: string; params: { screen: string; params?: object } };

export const HOME_LANDING: Landing = {
  name: 'Landing',
  params: { screen: 'HomeTab', params: { screen: 'Balance' } },
};

export const PAY_LATER_LANDING: Landing = {
  name: 'Landing',
  params: { screen: 'HomeTab', params: { screen: 'PayLaterScreen' } },
};

export const DISCOVER_LANDING: Landing = {
  name: 'Landing',
  params: { screen: 'VantuUpsTab', params: { screen: 'Discover' } },
};

export interface LandingNavigation extends Navigator {
  dispatch(action: NavigationAction): void;
}

/**
 * Leaves all that stands over a place for it. Whoever would land where the app has nothing lands at home,
 * or on the tab that was open when they have no home either.
 */
export function landOn(navigation: LandingNavigation, landing: Landing) {
  const isThere = hasRoute(navigation, landing.name, landing.params);
  const { name, params } = isThere ? landing : HOME_LANDING;
  const isOpen = isThere || hasStackScreen(name, params.screen);
  navigation.dispatch(StackActions.popTo(name, isOpen ? params : undefined));
}
