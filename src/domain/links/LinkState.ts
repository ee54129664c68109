import type { RestOf, RouteName } from '@/core/navigation/Target';

/** Where a link leads: screens that lie over one another, each perhaps with others in it. */
export type LinkState = {
  index?: number;
  routes: LinkRoute[];
  /** What the link is after can't be done in a browser, so it leads elsewhere. */
  isOnPhonesOnly?: boolean;
};

export type LinkRoute = { name: string; params?: object; path?: string; state?: LinkState };

/** Where a target lies, which is given as buttons give it. */
export const leadTo = <Name extends RouteName>(name: Name, ...[params]: RestOf<Name>): LinkState =>
  stateOf(name, params);

function stateOf(name: string, params?: object): LinkState {
  const { screen, params: inner }: { screen?: string; params?: object } = params ?? {};
  if (screen) return { routes: [{ name, state: stateOf(screen, inner) }] };
  return { routes: [params ? { name, params } : { name }] };
}

/** Puts screens over others, so that the way back leads through them. */
export const stacked = (...states: LinkState[]): LinkState => ({
  routes: states.flatMap(({ routes }) => routes),
});

export const WELCOME = leadTo('Welcome');
export const BALANCE_PATH_DEFAULT = leadTo('Landing', {
  screen: 'HomeTab',
  params: { screen: 'Balance' },
});
/** Home, and over it a page that nobody has: the customer hears that they can't get to what the link is after. */
export const CLOSED = stacked(BALANCE_PATH_DEFAULT, { routes: [{ name: 'Closed' }] });
/** For browsers, in place of what they lack. */
export const ON_PHONES_ONLY: LinkState = { ...BALANCE_PATH_DEFAULT, isOnPhonesOnly: true };
export const DISCOVER_PATH_DEFAULT = leadTo('Landing', {
  screen: 'VantuUpsTab',
  params: { screen: 'Discover' },
});
