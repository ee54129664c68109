import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import type { OnboardBankingRoutes } from '../routes';
import { OnboardBankingRecoveryScreen } from './endings/OnboardBankingRecoveryScreen';
import {
  OnboardBankingApplicationDeniedScreen,
  OnboardBankingApplicationErrorScreen,
  OnboardBankingIdentityInterstitialScreen,
  OnboardBankingManualReviewScreen,
} from './endings/OutcomeScreens';
import {
  OnboardBankingEnterPasscodeScreen,
  OnboardBankingSetPasscodeScreen,
} from './endings/PasscodeScreens';
import {
  OnboardBankingReferAFriendSuccessScreen,
  OnboardBankingWelcomeInterstitialScreen,
} from './Interstitials';
import { OnboardBankingContactInfoScreen } from './steps/OnboardBankingContactInfoScreen';
import { OnboardBankingIdentityScreen } from './steps/OnboardBankingIdentityScreen';
import { OnboardBankingNameScreen } from './steps/OnboardBankingNameScreen';
import {
  OnboardBankingStartIdentityVerificationScreen,
  OnboardBankingVerifyDOBScreen,
  OnboardBankingVerifyNameScreen,
  OnboardBankingVerifySSNScreen,
} from './stepUps/StepUpScreens';

/** Whoever comes from the welcome page has proven their number there. */
export const SIGN_IN_STEP = 1;

/** In the order in which most applicants see them. */
export const screens: ApplicationPages<OnboardBankingRoutes> = {
  OnboardBankingWelcomeInterstitial: {
    component: OnboardBankingWelcomeInterstitialScreen,
    header: 'offer',
  },
  OnboardBankingName: {
    component: OnboardBankingNameScreen,
    header: 'step',
    step: 0,
    keepsNothing: true,
  },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own', step: SIGN_IN_STEP },
  OnboardBankingContactInfo: {
    component: OnboardBankingContactInfoScreen,
    header: 'step',
    step: 2,
  },
  OnboardBankingIdentityInterstitial: {
    component: OnboardBankingIdentityInterstitialScreen,
    header: 'step',
    step: 3,
  },
  OnboardBankingIdentity: { component: OnboardBankingIdentityScreen, header: 'step', step: 3 },

  OnboardBankingVerifyName: {
    component: OnboardBankingVerifyNameScreen,
    header: 'step',
    noWayBack: 'always',
    hasNoTitle: true,
  },
  OnboardBankingVerifyDOB: {
    component: OnboardBankingVerifyDOBScreen,
    header: 'step',
    noWayBack: 'always',
    hasNoTitle: true,
  },
  OnboardBankingVerifySSN: {
    component: OnboardBankingVerifySSNScreen,
    header: 'step',
    noWayBack: 'always',
    hasNoTitle: true,
  },
  OnboardBankingStartIdentityVerification: {
    component: OnboardBankingStartIdentityVerificationScreen,
    header: 'step',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },

  OnboardBankingApplicationDenied: {
    component: OnboardBankingApplicationDeniedScreen,
    header: 'ending',
    noWayBack: 'always',
    hasNoTitle: true,
  },
  OnboardBankingManualReview: {
    component: OnboardBankingManualReviewScreen,
    header: 'ending',
    noWayBack: 'always',
    hasNoTitle: true,
  },
  OnboardBankingApplicationError: {
    component: OnboardBankingApplicationErrorScreen,
    header: 'ending',
    noWayBack: 'always',
  },
  OnboardBankingReferAFriendSuccess: {
    component: OnboardBankingReferAFriendSuccessScreen,
    header: 'own',
    noWayBack: 'always',
  },
  OnboardBankingSetPasscode: {
    component: OnboardBankingSetPasscodeScreen,
    header: 'own',
    noWayBack: 'always',
  },
  OnboardBankingEnterPasscode: {
    component: OnboardBankingEnterPasscodeScreen,
    header: 'ending',
    noWayBack: 'always',
  },

  OnboardBankingRecoveryInterstitial: {
    component: OnboardBankingRecoveryScreen,
    header: 'step',
  },
  OnboardBankingRecoveryInitialOTP: {
    component: OnboardBankingRecoveryScreen,
    header: 'step',
    hasNoTitle: true,
  },
  OnboardBankingRecoveryEmailOTP: {
    component: OnboardBankingRecoveryScreen,
    header: 'step',
    hasNoTitle: true,
  },
  OnboardBankingRecoveryEditPhone: { component: OnboardBankingRecoveryScreen, header: 'step' },
  OnboardBankingRecoveryPhoneOTP: { component: OnboardBankingRecoveryScreen, header: 'step' },
};
