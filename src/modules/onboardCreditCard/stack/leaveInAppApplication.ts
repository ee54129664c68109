import { type NavigationAction, StackActions } from '@react-navigation/native';

/** Closes the application as a whole. It doesn't count as a step back, which some pages don't allow. */
export const leaveInAppApplication = (navigation: {
  dispatch: (action: NavigationAction) => void;
}) => navigation.dispatch(StackActions.popTo('Landing'));
