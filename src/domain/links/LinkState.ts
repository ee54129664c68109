/** Where a link leads: screens that lie over one another, each perhaps with others in it. */
export type LinkState = { index?: number; routes: LinkRoute[] };

export type LinkRoute = { name: string; params?: object; path?: string; state?: LinkState };

/** A state whose screens lie in one another; the last one gets the parameters. */
export function nested(names: [string, ...string[]], params?: object): LinkState {
  const [name, next, ...rest] = names;
  if (next === undefined) return { routes: [params ? { name, params } : { name }] };
  return { routes: [{ name, state: nested([next, ...rest], params) }] };
}

/** Puts screens over others, so that the way back leads through them. */
export const stacked = (...states: LinkState[]): LinkState => ({
  routes: states.flatMap(({ routes }) => routes),
});

export const WELCOME = nested(['Welcome']);
export const BALANCE_PATH_DEFAULT = nested(['Landing', 'HomeTab', 'Balance']);
export const DISCOVER_PATH_DEFAULT = nested(['Landing', 'VantuUpsTab', 'Discover']);
