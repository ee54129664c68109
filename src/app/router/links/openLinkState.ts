import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { hasStackScreen } from '@/core/navigation/hasRoute';
import { navigationRef } from '@/core/navigation/navigationRef';
import {
  BALANCE_PATH_DEFAULT,
  type LinkRoute,
  type LinkState,
  nested,
  WELCOME,
} from '@/domain/links/LinkState';

/** Where the way back ends, in the app and before it. */
const START_SCREENS = ['Landing', 'Welcome'];

/** Home's own first page stays below what a link opens in it. */
const STACKS_WITH_START = ['HomeTab'];

/** Products whose screens aren't there yet, and the page that tells of them until then. */
const STAND_INS = new Map<string, LinkState>([
  ['SavePocket', nested(['Landing', 'HomeTab', 'Banking'], { initPage: 'savings' })],
  ['LoanDetail', nested(['Landing', 'HomeTab', 'Loan'])],
]);

/** Opens a link's screens over what the stack shows, as the customer would have come there. */
export function openLinkState(state: LinkState, stack: NavigationState) {
  for (const { name, params, path, state: inner } of findPlace(state, stack)) {
    const allParams = inner ? toParams(inner) : params;
    const action = START_SCREENS.includes(name)
      ? StackActions.popTo(name, allParams)
      : CommonActions.navigate({ name, params: allParams, path });
    navigationRef.dispatch({ ...action, target: stack.key });
  }
}

/** As much of the state as the app has, else the nearest place to it. */
function findPlace(state: LinkState, stack: NavigationState): LinkRoute[] {
  const known = state.routes.filter((route) => hasScreens(route, stack));
  const last = state.routes.at(-1);
  if (known.includes(last as LinkRoute)) return known;
  const standIn = last && STAND_INS.get(last.name)?.routes;
  if (standIn?.every((route) => hasScreens(route, stack))) return standIn;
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
