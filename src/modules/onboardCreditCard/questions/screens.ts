import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

const inApp = () => import('./InAppQuestions');

/** What an applicant is asked: everything, or only what may have changed. */
export const questionScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingProfileInfoNonKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingProfileInfoNonKycScreen,
    ),
    header: 'step',
    step: 0,
  },
  CreditCardInAppOnboardingPersonalInformationNonKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingPersonalInformationNonKycScreen,
    ),
    header: 'step',
    step: 1,
  },
  CreditCardInAppOnboardingPersonalInformationKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingPersonalInformationKycScreen,
    ),
    header: 'step',
    step: 0,
  },
  CreditCardInAppOnboardingProfileInformationKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingProfileInformationKycScreen,
    ),
    header: 'step',
    step: 1,
  },
};
