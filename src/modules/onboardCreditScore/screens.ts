import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditScoreOnboardingRoutes } from './routes';
import {
  CreditScoreOnboardingCREWLINESetupScreen,
  CreditScoreOnboardingFirstLastNameScreen,
  CreditScoreOnboardingWelcomeInterstitialScreen,
} from './start/startScreens';

const contact = () => import('./questions/contactScreens');
const identity = () => import('./questions/identityScreens');
const approved = () => import('./endings/approvedScreens');
const passcode = () => import('./endings/PasscodeScreens');
const outcomes = () => import('./endings/outcomeScreens');

/** Not everybody takes all of them. */
export const STEPS = { name: 0, phone: 1, contact: 2, identity: 3 };

/** In the order in which most newcomers see them. */
export const screens: ApplicationPages<CreditScoreOnboardingRoutes, 'about'> = {
  CreditScoreOnboardingWelcomeInterstitialScreen: {
    component: CreditScoreOnboardingWelcomeInterstitialScreen,
    header: 'offer',
  },
  CreditScoreOnboardingFirstLastNameScreen: {
    component: CreditScoreOnboardingFirstLastNameScreen,
    header: 'step',
    step: STEPS.name,
    keepsNothing: true,
  },
  CreditScoreOnboardingCREWLINESetupScreen: {
    component: CreditScoreOnboardingCREWLINESetupScreen,
    header: 'waiting',
    noWayBack: 'always',
  },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own', step: STEPS.phone },
  CreditScoreOnboardingContactInfoScreen: {
    component: lazyScreen(contact, 'CreditScoreOnboardingContactInfoScreen'),
    header: 'step',
    step: STEPS.contact,
    noWayBack: 'always',
  },
  CreditScoreOnboardingInterstitialVerifyScreen: {
    component: lazyScreen(contact, 'CreditScoreOnboardingInterstitialVerifyScreen'),
    header: 'step',
    step: STEPS.identity,
  },
  CreditScoreOnboardingIdentityScreen: {
    component: lazyScreen(identity, 'CreditScoreOnboardingIdentityScreen'),
    header: 'step',
    step: STEPS.identity,
  },
  CreditScoreCrossSellIdentityScreen: {
    component: lazyScreen(identity, 'CreditScoreCrossSellIdentityScreen'),
    header: 'step',
    step: STEPS.identity,
  },
  CreditScoreOnboardingReviewScreen: {
    component: lazyScreen(identity, 'CreditScoreOnboardingReviewScreen'),
    header: 'step',
    step: STEPS.identity,
  },
  CreditScoreOnboardingSetPasscodeScreen: {
    component: lazyScreen(passcode, 'CreditScoreOnboardingSetPasscodeScreen'),
    header: 'own',
    noWayBack: 'always',
  },
  ExistingUserSetPasscodeScreen: {
    component: lazyScreen(passcode, 'ExistingUserSetPasscodeScreen'),
    header: 'own',
    noWayBack: 'always',
  },
  CreditScoreOnboardingCREWLINEApplicationApprovedScreen: {
    component: lazyScreen(approved, 'CreditScoreOnboardingCREWLINEApplicationApprovedScreen'),
    header: 'own',
    noWayBack: 'always',
  },
  CreditScoreOnboardingWebApplicationApprovedScreen: {
    component: lazyScreen(approved, 'CreditScoreOnboardingWebApplicationApprovedScreen'),
    header: 'own',
    noWayBack: 'always',
  },
  CreditScoreOnboardingVantageScoreInfoScreen: {
    component: lazyScreen(
      () => import('@/components/creditScore/about/VantageScoreInfoScreen'),
      'VantageScoreInfoScreen',
    ),
    header: 'about',
  },
  CreditScoreOnboardingDeclinedScreen: {
    component: lazyScreen(outcomes, 'CreditScoreOnboardingDeclinedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  CreditScoreOnboardingExistingUserScreen: {
    component: lazyScreen(outcomes, 'CreditScoreOnboardingExistingUserScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
};
