import { type NavigationAction as NavigatorAction, StackActions } from '@react-navigation/native';

/** What headers need of a screen's navigator. */
export interface HeaderNavigation {
  canGoBack(): boolean;
  goBack(): void;
  getParent(): HeaderNavigation | undefined;
  /** Only stacks have it. */
  popToTop?(): void;
}

export type NavigationAction = 'go-back' | 'go-to-parent' | 'pop-to-top';

/** Takes the customer off a screen; where the wished step isn't possible, to the stack's first one. */
export function leaveScreen(navigation: HeaderNavigation, action: NavigationAction) {
  const parent = navigation.getParent();
  if (action === 'go-back' && navigation.canGoBack()) navigation.goBack();
  else if (action === 'go-to-parent' && parent?.canGoBack()) parent.goBack();
  else navigation.popToTop?.();
}

interface Dispatcher {
  dispatch(action: NavigatorAction): void;
}

/** Leaves the stack the customer is in, whole, for the screen the app greets newcomers with. */
export const popStackAndReturnToWelcomePage = (navigation: Dispatcher) =>
  navigation.dispatch(StackActions.popTo('Welcome'));
