import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import type { InAppOnboardBankingRoutes } from '../routes';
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
export const screens: ApplicationPages<InAppOnboardBankingRoutes> = {
  InAppOnboardBankingInterstitial: {
    component: InAppOnboardBankingInterstitialScreen,
    header: 'offer',
  },
  InAppOnboardBankingName: {
    component: InAppOnboardBankingNameScreen,
    header: 'step',
    step: 0,
    keepsNothing: true,
  },
  InAppOnboardBankingContactInfo: {
    component: InAppOnboardBankingContactInfoScreen,
    header: 'step',
    step: 1,
    keepsNothing: true,
  },
  InAppOnboardBankingIdentityInterstitial: {
    component: InAppOnboardBankingIdentityInterstitialScreen,
    header: 'step',
    step: 2,
  },
  InAppOnboardBankingIdentity: {
    component: InAppOnboardBankingIdentityScreen,
    header: 'step',
    step: 2,
    keepsNothing: true,
  },

  InAppOnboardBankingVerifyName: {
    component: InAppOnboardBankingVerifyNameScreen,
    header: 'step',
    noWayBack: 'always',
  },
  InAppOnboardBankingVerifyDOB: {
    component: InAppOnboardBankingVerifyDOBScreen,
    header: 'step',
    noWayBack: 'always',
  },
  InAppOnboardBankingVerifySSN: {
    component: InAppOnboardBankingVerifySSNScreen,
    header: 'step',
    noWayBack: 'always',
  },
  InAppOnboardBankingStartIdentityVerification: {
    component: InAppOnboardBankingStartIdentityVerificationScreen,
    header: 'step',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },

  InAppOnboardBankingApplicationDenied: {
    component: InAppOnboardBankingApplicationDeniedScreen,
    header: 'ending',
    noWayBack: 'always',
  },
  InAppOnboardBankingManualReview: {
    component: InAppOnboardBankingManualReviewScreen,
    header: 'ending',
    noWayBack: 'always',
  },
  InAppOnboardBankingApplicationError: {
    component: InAppOnboardBankingApplicationErrorScreen,
    header: 'ending',
    noWayBack: 'always',
  },
  InAppOnboardBankingSetPasscode: {
    component: InAppOnboardBankingSetPasscodeScreen,
    header: 'own',
    noWayBack: 'always',
  },

  InAppOnboardBankingRecoveryInterstitial: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'step',
  },
  InAppOnboardBankingRecoveryInitialOTP: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'step',
  },
  InAppOnboardBankingRecoveryEmailOTP: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'step',
  },
  InAppOnboardBankingRecoveryEditPhone: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'step',
  },
  InAppOnboardBankingRecoveryPhoneOTP: {
    component: InAppOnboardBankingRecoveryScreen,
    header: 'step',
  },
};
