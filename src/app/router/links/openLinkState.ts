import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { hasStackScreen } from '@/core/navigation/hasRoute';
import { navigationRef } from '@/core/navigation/navigationRef';
import {
  BALANCE_PATH_DEFAULT,
  type LinkRoute,
  type LinkState,
  WELCOME,
} from '@/domain/links/LinkState';

/** Where the way back ends, in the app and before it. */
const START_SCREENS = ['Landing', 'Welcome'];

/** Home's own first page stays below what a link opens in it. */
const STACKS_WITH_START = ['HomeTab'];

/**
 * Opens a link's screens over what the stack shows, as the customer would have come there. Tells
 * whether the app has what the link is after; if not, it shows what would have been below it.
 */
export function openLinkState(state: LinkState, stack: NavigationState): boolean {
  const place = findPlace(state, stack);
  for (const { name, params, path, state: inner } of place ?? findPlaceBelow(state, stack)) {
    const allParams = inner ? toParams(inner) : params;
    const action = START_SCREENS.includes(name)
      ? StackActions.popTo(name, allParams)
      : CommonActions.navigate({ name, params: allParams, path });
    navigationRef.dispatch({ ...action, target: stack.key });
  }
  return place !== undefined;
}

/** The link's screens, without those below the last that this customer lacks. */
function findPlace({ routes }: LinkState, stack: NavigationState): LinkRoute[] | undefined {
  const target = routes.at(-1);
  return target && hasScreens(target, stack)
    ? routes.filter((route) => hasScreens(route, stack))
    : undefined;
}

function findPlaceBelow({ routes }: LinkState, stack: NavigationState): LinkRoute[] {
  const known = routes.filter((route) => hasScreens(route, stack));
  if (known.length > 0) return known;
  return (stack.routeNames.includes('Landing') ? BALANCE_PATH_DEFAULT : WELCOME).routes;
}

/** Whether the app has what a link is after, and not only something near it. */
export const hasPlaceFor = (state: LinkState, stack: NavigationState): boolean =>
  state.routes.every((route) => hasScreens(route, stack));

/** Stacks that are mounted know their screens; of the others, those that told them are known. */
function hasScreens({ name, state }: LinkRoute, stack: NavigationState | undefined): boolean {
  if (stack && !stack.routeNames.includes(name)) return false;
  const next = state && focusedRoute(state);
  if (!next) return true;
  const mounted = stack?.routes.findLast((route) => route.name === name)?.state;
  return mounted && 'routeNames' in mounted
    ? hasScreens(next, mounted as NavigationState)
    : hasStackScreen(name, next.name) && hasScreens(next, undefined);
}

const focusedRoute = (state: LinkState) => state.routes[state.index ?? state.routes.length - 1];

/** The parameters by which a stack opens one of its screens. */
function toParams(state: LinkState): object | undefined {
  const route = focusedRoute(state);
  if (!route) return undefined;
  const { name, params, path, state: inner } = route;
  const innerParams = inner && toParams(inner);
  return {
    screen: name,
    params: inner
      ? { ...innerParams, ...(STACKS_WITH_START.includes(name) && { initial: false }) }
      : params,
    path,
  };
}
