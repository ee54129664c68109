import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { OnboardingRoute } from './determineStateData';
import { UNEXPECTED } from './posLoanScreens';

interface Dispatcher {
  dispatch(action: NavigationAction): void;
}

/**
 * Opens the screen that was decided on. One that is open further down is gone back to, as the review
 * is after an answer was corrected; the correction itself lies over the review.
 */
export const openOnboardingRoute = (navigation: Dispatcher, { name, params }: OnboardingRoute) =>
  navigation.dispatch(CommonActions.navigate(name, params, { pop: !isCorrection(params) }));

const isCorrection = (params: OnboardingRoute['params']) =>
  params !== undefined && 'editMode' in params && params.editMode === true;

type Navigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'getParent' | 'dispatch'>;

/** Opens it in place of a screen that only waited. Who waits must get on, even to an unknown product. */
export function replaceByOnboardingRoute(navigation: Navigation, route: OnboardingRoute) {
  const { name, params } = hasRoute(navigation, route.name) ? route : UNEXPECTED;
  navigation.dispatch(StackActions.replace(name, params));
}
