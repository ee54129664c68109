/*
 * Lists the four question pages of the signed-in application for creditCardInAppScreens to merge
 * in. The two tracks run in opposite order: NonKyc has profile info at step 0 and personal
 * information at step 1, Kyc the reverse.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

/**
 * Kept as a function, so the pages' module is imported when a loader calls it, not when this table
 * is read.
 */
const inApp = () => import('./InAppQuestions');

/** What an applicant is asked: everything, or only what may have changed. */
export const questionScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingProfileInfoNonKycScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingProfileInfoNonKycScreen'),
    header: 'step',
    step: 0,
  },
  CreditCardInAppOnboardingPersonalInformationNonKycScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingPersonalInformationNonKycScreen'),
    header: 'step',
    step: 1,
  },
  CreditCardInAppOnboardingPersonalInformationKycScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingPersonalInformationKycScreen'),
    header: 'step',
    step: 0,
  },
  CreditCardInAppOnboardingProfileInformationKycScreen: {
    component: lazyScreen(inApp, 'CreditCardInAppOnboardingProfileInformationKycScreen'),
    header: 'step',
    step: 1,
  },
};
