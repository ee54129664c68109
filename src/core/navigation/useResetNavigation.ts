import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/native';
import { ClientError, ErrorType } from '@/core/errors/ClientError';

type NewRoute = { name: string; params?: object };

export type HistoryChange = {
  /** The last route that stays; wins over `keepHistoryBefore`. */
  keepHistoryUpTo?: string;
  /** The first route that goes. */
  keepHistoryBefore?: string;
  newRoutes?: (NewRoute | NewRoute[])[];
};

/** Rewrites the history of the stack the calling screen lies in. */
export function useResetNavigation() {
  const navigation = useNavigation();
  return (change: HistoryChange) =>
    navigation.dispatch((state) => CommonActions.reset(rewriteHistory(state, change)));
}

/** A stack's state with part of its history kept and new routes on top. */
function rewriteHistory(state: NavigationState, change: HistoryChange): NavigationState {
  const { keepHistoryUpTo, keepHistoryBefore, newRoutes = [] } = change;
  const target = keepHistoryUpTo || keepHistoryBefore;
  if (!target) throw invalidRoute('No keepHistoryUpTo or keepHistoryBefore target provided');

  const targetIndex = state.routes.findIndex((route) => route.name === target);
  if (targetIndex < 0) throw invalidRoute(`Route "${target}" not found in navigation state`);

  const kept = state.routes.slice(0, keepHistoryUpTo ? targetIndex + 1 : targetIndex);
  const routes = [...kept, ...newRoutes.flat()];
  // The reset gives the new routes their keys.
  return { ...state, routes, index: routes.length - 1 } as NavigationState;
}

const invalidRoute = (message: string) =>
  new ClientError({ message, type: ErrorType.InvalidNavigationRoute });
