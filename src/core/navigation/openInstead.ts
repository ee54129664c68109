import { CommonActions, type NavigationState } from '@react-navigation/native';

/** For `dispatch`: opens a page in place of those that led to it, to which nobody is to go back. */
export const openInstead =
  (pages: readonly string[], route: { name: string; params?: object }) =>
  (state: NavigationState) => {
    const routes = [...state.routes.filter(({ name }) => !pages.includes(name)), route];
    // The reset gives the new route its key.
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
  };
