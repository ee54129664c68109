import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

/** For customers whom the partner's service desk sends. */
export const quilletScreens: OnboardingScreens = {
  QuilletOnboardingGrantConsentScreen: {
    component: lazyScreen(
      () => import('./consent/QuilletOnboardingGrantConsentScreen'),
      'QuilletOnboardingGrantConsentScreen',
    ),
    header: 'beforeProduct',
    noWayBack: 'always',
  },
  QuilletOnboardingConsentExpiredScreen: {
    component: lazyScreen(
      () => import('./consent/QuilletOnboardingConsentExpiredScreen'),
      'QuilletOnboardingConsentExpiredScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  QuilletOnboardingExitModal: {
    component: lazyScreen(
      () => import('./QuilletOnboardingExitModal'),
      'QuilletOnboardingExitModal',
    ),
    header: 'dialog',
  },
  QuilletOnboardingReviewScreen: {
    component: lazyScreen(
      () => import('../kyc/review/OrganicApplicationReviewScreen'),
      'OrganicApplicationReviewScreen',
    ),
    header: 'step',
  },
  QuilletOnboardingAwaitFundingScreen: {
    component: lazyScreen(
      () => import('./funding/QuilletOnboardingAwaitFundingScreen'),
      'QuilletOnboardingAwaitFundingScreen',
    ),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  QuilletGlobalTransferLoadingScreen: {
    component: lazyScreen(
      () => import('./funding/QuilletGlobalTransferLoadingScreen'),
      'QuilletGlobalTransferLoadingScreen',
    ),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  QuilletOnboardingSuccessCardScreen: {
    component: lazyScreen(
      () => import('./funding/QuilletOnboardingSuccessCardScreen'),
      'QuilletOnboardingSuccessCardScreen',
    ),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  OnboardingSetRetailCardPinScreen: {
    component: lazyScreen(
      () => import('./funding/OnboardingSetRetailCardPinScreen'),
      'OnboardingSetRetailCardPinScreen',
    ),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  QuilletOnboardingSuccessfulScreen: {
    component: lazyScreen(
      () => import('./outcomes/QuilletOnboardingSuccessfulScreen'),
      'QuilletOnboardingSuccessfulScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  QuilletOnboardingApplicationDeniedScreen: {
    component: lazyScreen(
      () => import('./outcomes/QuilletOnboardingApplicationDeniedScreen'),
      'QuilletOnboardingApplicationDeniedScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  QuilletOnboardingExistingAccountScreen: {
    component: lazyScreen(
      () => import('./existingAccount/QuilletOnboardingExistingAccountScreen'),
      'QuilletOnboardingExistingAccountScreen',
    ),
    header: 'signUp',
  },
  QuilletOnboardingExistingAccountLinkedScreen: {
    component: lazyScreen(
      () => import('./existingAccount/QuilletOnboardingExistingAccountLinkedScreen'),
      'QuilletOnboardingExistingAccountLinkedScreen',
    ),
    header: 'existingUser',
    noWayBack: 'always',
  },
};
