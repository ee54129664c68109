import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

const inApp = () => import('./InAppIdentity');

/** Where the applicant proves who they are. */
export const identityScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingVerifySSNScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingVerifySSNScreen'),
    header: 'step',
  },
  CreditCardInAppOnboardingVerifyIdentityScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingVerifyIdentityScreen'),
    header: 'step',
    noWayBack: 'alone',
  },
};
