/*
 * Maps each newcomer route to its component, its header, its place on the progress bar and whether
 * there is a way back. The steps run from 0 for the name to 6 for the passcode. Pages that stand
 * in for one another share a number: with or without KYC, the first questions are step 2 and the
 * second step 3, and accepted and declined are both step 5. The SSN check, the identity check and
 * the call page carry no step. CreditCardOnboardingStack lists PHONE_STEP as skipped unless the
 * visitor is organic and has no proven number yet.
 */
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardOnboardingRoutes } from '../routes';
import type { CreditCardPages } from '../stack/CreditCardApplicationStack';
import { CreditCardOnboardingFOOC } from './CreditCardOnboardingFOOC';
import { CreditCardOnboardingNameScreen } from './CreditCardOnboardingNameScreen';
import {
  CreditCardOnboardingInterstitialScreen,
  CreditCardOrganicOnboardingLandingScreen,
} from './StartScreens';

/**
 * A function, so that the import doesn't start until it is called. The four question pages drawn
 * from it share one module, since a repeated import gives the module already loaded. The start
 * pages, the name page and the sign-in are imported directly above instead, and so come with the
 * stack itself.
 */
const questions = () => import('./QuestionScreens');
/**
 * Serves the SSN and identity checks and the declined and call pages; the offer, accepted and
 * passcode pages have imports of their own.
 */
const application = () => import('./ApplicationScreens');

/** Not everybody is asked for their phone number. */
export const PHONE_STEP = 1;

/** From the first look at the card to the passcode of whoever got it. */
export const newcomerScreens: CreditCardPages<CreditCardOnboardingRoutes> = {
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
    header: 'step',
    step: 0,
  },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own', step: PHONE_STEP },

  CreditCardOrganicOnboardingProfileInformationNonKycScreen: {
    component: lazyScreen(questions, 'CreditCardOrganicOnboardingProfileInformationNonKycScreen'),
    header: 'step',
    step: 2,
  },
  CreditCardOrganicOnboardingPersonalInformationNonKycScreen: {
    component: lazyScreen(questions, 'CreditCardOrganicOnboardingPersonalInformationNonKycScreen'),
    header: 'step',
    step: 3,
  },
  CreditCardOnboardingVerifySSNScreen: {
    component: lazyScreen(application, 'CreditCardOnboardingVerifySSNScreen'),
    header: 'step',
  },
  CreditCardOrganicOnboardingPersonalInformationKycScreen: {
    component: lazyScreen(questions, 'CreditCardOrganicOnboardingPersonalInformationKycScreen'),
    header: 'step',
    step: 2,
  },
  CreditCardOrganicOnboardingProfileInformationKycScreen: {
    component: lazyScreen(questions, 'CreditCardOrganicOnboardingProfileInformationKycScreen'),
    header: 'step',
    step: 3,
  },

  CreditCardOnboardingVerifyIdentityScreen: {
    component: lazyScreen(application, 'CreditCardOnboardingVerifyIdentityScreen'),
    header: 'step',
    noWayBack: 'alone',
  },
  CreditCardOnboardingOfferScreen: {
    component: lazyScreen(
      () => import('./CreditCardOnboardingOfferScreen'),
      'CreditCardOnboardingOfferScreen',
    ),
    header: 'decision',
    step: 4,
    noWayBack: 'alone',
  },
  CreditCardOnboardingAcceptedScreen: {
    component: lazyScreen(
      () => import('./CreditCardOnboardingAcceptedScreen'),
      'CreditCardOnboardingAcceptedScreen',
    ),
    header: 'ending',
    step: 5,
    noWayBack: 'always',
  },
  CreditCardOnboardingDeclinedScreen: {
    component: lazyScreen(application, 'CreditCardOnboardingDeclinedScreen'),
    header: 'ending',
    step: 5,
    noWayBack: 'always',
  },
  CreditCardOnboardingCallStepUpScreen: {
    component: lazyScreen(application, 'CreditCardOnboardingCallStepUpScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  CreditCardOnboardingSetPasscodeScreen: {
    component: lazyScreen(
      () => import('./CreditCardOnboardingSetPasscodeScreen'),
      'CreditCardOnboardingSetPasscodeScreen',
    ),
    header: 'own',
    step: 6,
    noWayBack: 'always',
  },
};
