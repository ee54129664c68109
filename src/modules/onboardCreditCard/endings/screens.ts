import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

const inApp = () => import('./InAppEndings');

/** What became of the application. */
export const endingScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingAcceptedScreen: {
    component: lazyScreen(async () => (await inApp()).CreditCardInAppOnboardingAcceptedScreen),
    header: 'ending',
  },
  CreditCardInAppOnboardingDeclinedScreen: {
    component: lazyScreen(async () => (await inApp()).CreditCardInAppOnboardingDeclinedScreen),
    header: 'ending',
  },
  CreditCardInAppOnboardingCallStepUpScreen: {
    component: lazyScreen(async () => (await inApp()).CreditCardInAppOnboardingCallStepUpScreen),
    header: 'notice',
  },
};
