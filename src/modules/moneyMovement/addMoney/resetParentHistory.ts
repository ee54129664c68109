import type { NavigationState, PartialState } from '@react-navigation/native';

export type HistoryRoute = PartialState<NavigationState>['routes'][number];

export type HistoryTargets = {
  parentHistoryTarget: string;
  includeParentHistoryTarget: boolean;
  adjacentStackHistoryTarget: string;
  includeAdjacentStackHistoryTarget: boolean;
  appendAdjacentStackRoutes: HistoryRoute[];
};

/** The routes up to the last one of this name; all of them where there is none. */
function cut(routes: HistoryRoute[], name: string, isIncluded: boolean): HistoryRoute[] {
  const index = routes.findLastIndex((route) => route.name === name);
  return index < 0 ? routes : routes.slice(0, index + (isIncluded ? 1 : 0));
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
