import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

const inApp = () => import('./InAppEndings');

/** What became of the application. */
export const endingScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingAcceptedScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingAcceptedScreen'),
    header: 'ending',
    step: 3,
    noWayBack: 'always',
  },
  CreditCardInAppOnboardingDeclinedScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingDeclinedScreen'),
    header: 'ending',
    step: 3,
    noWayBack: 'always',
  },
  CreditCardInAppOnboardingCallStepUpScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingCallStepUpScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
};
