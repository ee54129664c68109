import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { InAppOnboardBankingRoutes } from '../routes';
import type { BankingHeader } from '../useBankingHeaders';
import { InAppOnboardBankingRecoveryScreen } from './endings/InAppOnboardBankingRecoveryScreen';
import { InAppOnboardBankingSetPasscodeScreen } from './endings/InAppOnboardBankingSetPasscodeScreen';
import {
  InAppOnboardBankingApplicationDeniedScreen,
  InAppOnboardBankingApplicationErrorScreen,
  InAppOnboardBankingIdentityInterstitialScreen,
  InAppOnboardBankingManualReviewScreen,
} from './endings/OutcomeScreens';
import {
  InAppOnboardBankingStartIdentityVerificationScreen,
  InAppOnboardBankingVerifyDOBScreen,
  InAppOnboardBankingVerifyNameScreen,
  InAppOnboardBankingVerifySSNScreen,
} from './endings/StepUpScreens';
import { InAppOnboardBankingInterstitialScreen } from './steps/InAppOnboardBankingInterstitialScreen';
import {
  InAppOnboardBankingContactInfoScreen,
  InAppOnboardBankingIdentityScreen,
  InAppOnboardBankingNameScreen,
} from './steps/QuestionScreens';

/** In the order in which most applicants see them. */
export const screens: Record<keyof InAppOnboardBankingRoutes, ScreenEntry<BankingHeader>> = {
  InAppOnboardBankingInterstitial: {
    component: InAppOnboardBankingInterstitialScreen,
    header: 'welcome',
  },
  InAppOnboardBankingName: { component: InAppOnboardBankingNameScreen, header: 'progress' },
  InAppOnboardBankingContactInfo: {
    component: InAppOnboardBankingContactInfoScreen,
    header: 'progress',
  },
  InAppOnboardBankingIdentityInterstitial: {
    component: InAppOnboardBankingIdentityInterstitialScreen,
    header: 'progress',
  },
  InAppOnboardBankingIdentity: { component: InAppOnboardBankingIdentityScreen, header: 'progress' },

  InAppOnboardBankingVerifyName: {
    component: InAppOnboardBankingVerifyNameScreen,
    header: 'standard',
  },
  InAppOnboardBankingVerifyDOB: {
    component: InAppOnboardBankingVerifyDOBScreen,
    header: 'standard',
  },
  InAppOnboardBankingVerifySSN: {
    component: InAppOnboardBankingVerifySSNScreen,
    header: 'standard',
  },
  InAppOnboardBankingStartIdentityVerification: {
    component: InAppOnboardBankingStartIdentityVerificationScreen,
    header: 'standard',
  },

  InAppOnboardBankingApplicationDenied: {
    component: InAppOnboardBankingApplicationDeniedScreen,
    header: 'ending',
  },
  InAppOnboardBankingManualReview: {
    component: InAppOnboardBankingManualReviewScreen,
    header: 'ending',
  },
  InAppOnboardBankingApplicationError: {
    component: InAppOnboardBankingApplicationErrorScreen,
    header: 'ending',
  },
  InAppOnboardBankingSetPasscode: {
    component: InAppOnboardBankingSetPasscodeScreen,
    header: 'own',
  },

  InAppOnboardBankingRecoveryInterstitial: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'standard',
  },
  InAppOnboardBankingRecoveryInitialOTP: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'standard',
  },
  InAppOnboardBankingRecoveryEmailOTP: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'standard',
  },
  InAppOnboardBankingRecoveryEditPhone: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'standard',
  },
  InAppOnboardBankingRecoveryPhoneOTP: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'standard',
  },
};
