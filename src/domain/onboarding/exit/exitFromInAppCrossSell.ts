import { type NavigationAction, StackActions } from '@react-navigation/native';
import { onCrossSellExitStateCleanup } from '@/core/onboarding/onCrossSellExitStateCleanup';

interface Dispatcher {
  dispatch(action: NavigationAction): void;
}

/** Leaves the offer of a checking account for the home screen. */
export function exitFromInAppCrossSell(navigation: Dispatcher) {
  navigation.dispatch(
    StackActions.popTo('Landing', { screen: 'HomeTab', params: { screen: 'Balance' } }),
  );
  onCrossSellExitStateCleanup();
}
