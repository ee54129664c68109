import { type NavigationAction, StackActions } from '@react-navigation/native';

/** Closes the application as a whole. */
export const leaveInAppApplication = (navigation: {
  dispatch: (action: NavigationAction) => void;
}) => navigation.dispatch(StackActions.popTo('Landing'));
