import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { type HistoryRoute, type HistoryTargets, resetParentHistory } from './resetParentHistory';

/** Rewrites in one step where the customer has been, so that no screen between shows up. */
export function useResetParentNavigation(navigation: NavigationProp<ParamListBase>) {
  return (targets: HistoryTargets) => {
    const parent = navigation.getParent();
    if (!parent) return;
    const routes = resetParentHistory(parent.getState().routes as HistoryRoute[], targets);
    parent.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  };
}
