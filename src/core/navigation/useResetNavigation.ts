import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/native';
import { ClientError } from '@/core/errors/ClientError';
import { ErrorType } from '@/core/errors/ErrorType';

type NewRoute = { name: string; params?: object };

type Reset = {
  /** The last route that stays; wins over `keepHistoryBefore`. */
  keepHistoryUpTo?: string;
  /** The first route that goes. */
  keepHistoryBefore?: string;
  newRoutes?: (NewRoute | NewRoute[])[];
};

/** Rewrites the history of the stack the calling screen lies in. */
export function useResetNavigation() {
  const navigation = useNavigation();
  return (reset: Reset) =>
    navigation.dispatch((state) => CommonActions.reset(rewriteHistory(state, reset)));
}

function rewriteHistory(state: NavigationState, reset: Reset) {
  const { keepHistoryUpTo, keepHistoryBefore, newRoutes = [] } = reset;
  const target = keepHistoryUpTo || keepHistoryBefore;
  if (!target) throw invalidRoute('No keepHistoryUpTo or keepHistoryBefore target provided');

  const targetIndex = state.routes.findIndex((route) => route.name === target);
  if (targetIndex < 0) throw invalidRoute(`Route "${target}" not found in navigation state`);

  const kept = state.routes.slice(0, keepHistoryUpTo ? targetIndex + 1 : targetIndex);
  const routes = [...kept, ...newRoutes.flat()];
  return { ...state, routes, index: routes.length - 1 } as NavigationState;
}

const invalidRoute = (message: string) =>
  new ClientError({ message, type: ErrorType.InvalidNavigationRoute });
