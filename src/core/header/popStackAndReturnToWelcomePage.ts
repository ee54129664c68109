import { type NavigationAction, StackActions } from '@react-navigation/native';

interface Dispatcher {
  dispatch(action: NavigationAction): void;
}

/** Leaves the stack the customer is in, whole, for the screen the app greets newcomers with. */
export const popStackAndReturnToWelcomePage = (navigation: Dispatcher) =>
  navigation.dispatch(StackActions.popTo('Welcome'));
