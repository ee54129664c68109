import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { OnboardBankingRoutes } from '../routes';
import type { BankingHeader } from '../useBankingHeaders';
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

/** In the order in which most applicants see them. */
export const screens: Partial<Record<keyof OnboardBankingRoutes, ScreenEntry<BankingHeader>>> = {
  OnboardBankingWelcomeInterstitial: {
    component: OnboardBankingWelcomeInterstitialScreen,
    header: 'welcome',
  },
  OnboardBankingName: { component: OnboardBankingNameScreen, header: 'progress' },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own' },
  OnboardBankingContactInfo: { component: OnboardBankingContactInfoScreen, header: 'progress' },
  OnboardBankingIdentityInterstitial: {
    component: OnboardBankingIdentityInterstitialScreen,
    header: 'progress',
  },
  OnboardBankingIdentity: { component: OnboardBankingIdentityScreen, header: 'progress' },

  OnboardBankingVerifyName: { component: OnboardBankingVerifyNameScreen, header: 'standard' },
  OnboardBankingVerifyDOB: { component: OnboardBankingVerifyDOBScreen, header: 'standard' },
  OnboardBankingVerifySSN: { component: OnboardBankingVerifySSNScreen, header: 'standard' },
  OnboardBankingStartIdentityVerification: {
    component: OnboardBankingStartIdentityVerificationScreen,
    header: 'standard',
  },

  OnboardBankingApplicationDenied: {
    component: OnboardBankingApplicationDeniedScreen,
    header: 'ending',
  },
  OnboardBankingManualReview: { component: OnboardBankingManualReviewScreen, header: 'ending' },
  OnboardBankingApplicationError: {
    component: OnboardBankingApplicationErrorScreen,
    header: 'standard',
  },
  OnboardBankingReferAFriendSuccess: {
    component: OnboardBankingReferAFriendSuccessScreen,
    header: 'own',
  },
  OnboardBankingSetPasscode: { component: OnboardBankingSetPasscodeScreen, header: 'own' },
  OnboardBankingEnterPasscode: { component: OnboardBankingEnterPasscodeScreen, header: 'ending' },

  OnboardBankingRecoveryInterstitial: {
    component: OnboardBankingRecoveryScreen,
    header: 'standard',
  },
  OnboardBankingRecoveryInitialOTP: { component: OnboardBankingRecoveryScreen, header: 'standard' },
  OnboardBankingRecoveryEmailOTP: { component: OnboardBankingRecoveryScreen, header: 'standard' },
  OnboardBankingRecoveryEditPhone: { component: OnboardBankingRecoveryScreen, header: 'standard' },
  OnboardBankingRecoveryPhoneOTP: { component: OnboardBankingRecoveryScreen, header: 'standard' },
};
