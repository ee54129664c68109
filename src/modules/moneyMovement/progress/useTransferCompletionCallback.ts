import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { HALDEN_WIRELESS_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useAppDispatch } from '@/core/store/hooks';

export type HistoryRoute = PartialState<NavigationState>['routes'][number];

type HistoryTargets = {
  parentHistoryTarget: string;
  includeParentHistoryTarget: boolean;
  adjacentStackHistoryTarget: string;
  includeAdjacentStackHistoryTarget: boolean;
  appendAdjacentStackRoutes: HistoryRoute[];
};

/** Leaves for where the money was needed. */
export function useTransferCompletionCallback(navigation: NavigationProp<ParamListBase>) {
  const dispatch = useAppDispatch();
  const resetParentNavigation = useResetParentNavigation(navigation);
  const leave = (product?: ProductName, completionParams?: object) => {
    if (product !== 'Wireless') {
      if (navigation.canGoBack()) navigation.goBack();
      return;
    }
    resetParentNavigation({
      parentHistoryTarget: 'Wireless',
      includeParentHistoryTarget: true,
      adjacentStackHistoryTarget: 'Checkout',
      includeAdjacentStackHistoryTarget: !completionParams,
      appendAdjacentStackRoutes: completionParams
        ? [{ name: 'Checkout', params: { ...completionParams, returningFromAddMoney: true } }]
        : [],
    });
  };
  return (product?: ProductName, completionParams?: object) => {
    if (product === 'Wireless') invalidateTags(dispatch, [HALDEN_WIRELESS_CACHE_TAG]);
    if (navigation.isFocused()) {
      leave(product, completionParams);
      return;
    }
    // Whoever has gone on meanwhile stays there, and doesn't come back to a transfer that is done.
    const stop = navigation.addListener('focus', () => {
      stop();
      leave(product, completionParams);
    });
  };
}

/** Rewrites in one step where the customer has been, so that no screen between shows up. */
export function useResetParentNavigation(navigation: NavigationProp<ParamListBase>) {
  return (targets: HistoryTargets) => {
    const parent = navigation.getParent();
    if (!parent) return;
    const routes = resetParentHistory(parent.getState().routes as HistoryRoute[], targets);
    parent.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  };
}

/** Goes back in a navigator to one of its stacks, and in that stack to one of its screens. */
export function resetParentHistory(
  routes: HistoryRoute[],
  targets: HistoryTargets,
): HistoryRoute[] {
  const kept = cut(routes, targets.parentHistoryTarget, targets.includeParentHistoryTarget);
  const stack = kept.at(-1);
  if (!stack) return routes;
  const screens = [
    ...cut(
      stack.state?.routes ?? [],
      targets.adjacentStackHistoryTarget,
      targets.includeAdjacentStackHistoryTarget,
    ),
    ...targets.appendAdjacentStackRoutes,
  ];
  if (screens.length === 0) return kept;
  return [
    ...kept.slice(0, -1),
    { ...stack, state: { routes: screens, index: screens.length - 1 } },
  ];
}

/** The routes up to the last one of this name; all of them where there is none. */
function cut(routes: HistoryRoute[], name: string, isIncluded: boolean): HistoryRoute[] {
  const index = routes.findLastIndex((route) => route.name === name);
  return index < 0 ? routes : routes.slice(0, index + (isIncluded ? 1 : 0));
}
