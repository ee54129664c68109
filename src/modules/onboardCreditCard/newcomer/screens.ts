import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { CreditCardOnboardingRoutes } from '../routes';
import type { CreditCardHeader } from '../stack/creditCardHeaders';
import { CreditCardOnboardingFOOC } from './CreditCardOnboardingFOOC';
import { CreditCardOnboardingNameScreen } from './CreditCardOnboardingNameScreen';
import {
  CreditCardOnboardingInterstitialScreen,
  CreditCardOrganicOnboardingLandingScreen,
} from './StartScreens';

const questions = () => import('./QuestionScreens');
const application = () => import('./ApplicationScreens');

/** `own`: the page brings its header. */
type Header = CreditCardHeader | 'own';

/** From the first look at the card to the passcode of whoever got it. */
export const newcomerScreens: Record<keyof CreditCardOnboardingRoutes, ScreenEntry<Header>> = {
  CreditCardOnboardingInterstitialScreen: {
    component: CreditCardOnboardingInterstitialScreen,
    header: 'offer',
  },
  CreditCardOrganicOnboardingLandingScreen: {
    component: CreditCardOrganicOnboardingLandingScreen,
    header: 'offer',
  },
  CreditCardOnboardingFOOCScreen: { component: CreditCardOnboardingFOOC, header: 'offer' },
  CreditCardOnboardingNameScreen: {
    component: CreditCardOnboardingNameScreen,
    header: 'progress',
  },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own' },

  CreditCardOrganicOnboardingProfileInformationNonKycScreen: {
    component: lazyScreen(
      async () => (await questions()).CreditCardOrganicOnboardingProfileInformationNonKycScreen,
    ),
    header: 'progress',
  },
  CreditCardOrganicOnboardingPersonalInformationNonKycScreen: {
    component: lazyScreen(
      async () => (await questions()).CreditCardOrganicOnboardingPersonalInformationNonKycScreen,
    ),
    header: 'progress',
  },
  CreditCardOnboardingVerifySSNScreen: {
    component: lazyScreen(async () => (await application()).CreditCardOnboardingVerifySSNScreen),
    header: 'step',
  },
  CreditCardOrganicOnboardingPersonalInformationKycScreen: {
    component: lazyScreen(
      async () => (await questions()).CreditCardOrganicOnboardingPersonalInformationKycScreen,
    ),
    header: 'progress',
  },
  CreditCardOrganicOnboardingProfileInformationKycScreen: {
    component: lazyScreen(
      async () => (await questions()).CreditCardOrganicOnboardingProfileInformationKycScreen,
    ),
    header: 'progress',
  },

  CreditCardOnboardingVerifyIdentityScreen: {
    component: lazyScreen(
      async () => (await application()).CreditCardOnboardingVerifyIdentityScreen,
    ),
    header: 'step',
  },
  CreditCardOnboardingOfferScreen: {
    component: lazyScreen(
      async () =>
        (await import('./CreditCardOnboardingOfferScreen')).CreditCardOnboardingOfferScreen,
    ),
    header: 'decision',
  },
  CreditCardOnboardingAcceptedScreen: {
    component: lazyScreen(
      async () =>
        (await import('./CreditCardOnboardingAcceptedScreen')).CreditCardOnboardingAcceptedScreen,
    ),
    header: 'ending',
  },
  CreditCardOnboardingDeclinedScreen: {
    component: lazyScreen(async () => (await application()).CreditCardOnboardingDeclinedScreen),
    header: 'ending',
  },
  CreditCardOnboardingCallStepUpScreen: {
    component: lazyScreen(async () => (await application()).CreditCardOnboardingCallStepUpScreen),
    header: 'notice',
  },
  CreditCardOnboardingSetPasscodeScreen: {
    component: lazyScreen(
      async () =>
        (await import('./CreditCardOnboardingSetPasscodeScreen'))
          .CreditCardOnboardingSetPasscodeScreen,
    ),
    header: 'own',
  },
};
