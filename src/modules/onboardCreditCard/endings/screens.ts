import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

const inApp = () => import('./InAppEndings');

/** What became of the application. */
export const endingScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingAcceptedScreen: {
    component: lazyScreen(async () => (await inApp()).CreditCardInAppOnboardingAcceptedScreen),
    header: 'ending',
    step: 3,
    noWayBack: 'always',
  },
  CreditCardInAppOnboardingDeclinedScreen: {
    component: lazyScreen(async () => (await inApp()).CreditCardInAppOnboardingDeclinedScreen),
    header: 'ending',
    step: 3,
    noWayBack: 'always',
  },
  CreditCardInAppOnboardingCallStepUpScreen: {
    component: lazyScreen(async () => (await inApp()).CreditCardInAppOnboardingCallStepUpScreen),
    header: 'ending',
    noWayBack: 'always',
  },
};
