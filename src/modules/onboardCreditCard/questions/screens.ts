import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

const inApp = () => import('./InAppQuestions');

/** What an applicant is asked: everything, or only what may have changed. */
export const questionScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingProfileInfoNonKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingProfileInfoNonKycScreen,
    ),
    header: 'progress',
  },
  CreditCardInAppOnboardingPersonalInformationNonKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingPersonalInformationNonKycScreen,
    ),
    header: 'progress',
  },
  CreditCardInAppOnboardingPersonalInformationKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingPersonalInformationKycScreen,
    ),
    header: 'progress',
  },
  CreditCardInAppOnboardingProfileInformationKycScreen: {
    component: lazyScreen(
      async () => (await inApp()).CreditCardInAppOnboardingProfileInformationKycScreen,
    ),
    header: 'progress',
  },
};
