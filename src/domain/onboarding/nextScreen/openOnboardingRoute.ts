import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { OnboardingRoute } from './determineStateData';

interface Dispatcher {
  dispatch(action: NavigationAction): void;
}

/**
 * Opens the screen that was decided on. One that is open further down is gone back to, as the review
 * is after an answer was corrected.
 */
export const openOnboardingRoute = (navigation: Dispatcher, { name, params }: OnboardingRoute) =>
  navigation.dispatch(CommonActions.navigate({ name, params, pop: true }));
