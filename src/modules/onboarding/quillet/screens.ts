import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

/** For customers whom the partner's service desk sends. */
export const quilletScreens: OnboardingScreens = {
  QuilletOnboardingGrantConsentScreen: {
    component: lazyScreen(async () => {
      const module = await import('./consent/QuilletOnboardingGrantConsentScreen');
      return module.QuilletOnboardingGrantConsentScreen;
    }),
    header: 'beforeProduct',
    noWayBack: 'always',
  },
  QuilletOnboardingConsentExpiredScreen: {
    component: lazyScreen(async () => {
      const module = await import('./consent/QuilletOnboardingConsentExpiredScreen');
      return module.QuilletOnboardingConsentExpiredScreen;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  QuilletOnboardingExitModal: {
    component: lazyScreen(async () => {
      const module = await import('./QuilletOnboardingExitModal');
      return module.QuilletOnboardingExitModal;
    }),
    header: 'dialog',
  },
  QuilletOnboardingReviewScreen: {
    component: lazyScreen(async () => {
      const module = await import('../kyc/review/OrganicApplicationReviewScreen');
      return module.OrganicApplicationReviewScreen;
    }),
    header: 'step',
  },
  QuilletOnboardingAwaitFundingScreen: {
    component: lazyScreen(async () => {
      const module = await import('./funding/QuilletOnboardingAwaitFundingScreen');
      return module.QuilletOnboardingAwaitFundingScreen;
    }),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  QuilletGlobalTransferLoadingScreen: {
    component: lazyScreen(async () => {
      const module = await import('./funding/QuilletGlobalTransferLoadingScreen');
      return module.QuilletGlobalTransferLoadingScreen;
    }),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  QuilletOnboardingSuccessCardScreen: {
    component: lazyScreen(async () => {
      const module = await import('./funding/QuilletOnboardingSuccessCardScreen');
      return module.QuilletOnboardingSuccessCardScreen;
    }),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  OnboardingSetRetailCardPinScreen: {
    component: lazyScreen(async () => {
      const module = await import('./funding/OnboardingSetRetailCardPinScreen');
      return module.OnboardingSetRetailCardPinScreen;
    }),
    header: 'accountOpen',
    noWayBack: 'always',
  },
  QuilletOnboardingSuccessfulScreen: {
    component: lazyScreen(async () => {
      const module = await import('./outcomes/QuilletOnboardingSuccessfulScreen');
      return module.QuilletOnboardingSuccessfulScreen;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  QuilletOnboardingApplicationDeniedScreen: {
    component: lazyScreen(async () => {
      const module = await import('./outcomes/QuilletOnboardingApplicationDeniedScreen');
      return module.QuilletOnboardingApplicationDeniedScreen;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  QuilletOnboardingExistingAccountScreen: {
    component: lazyScreen(async () => {
      const module = await import('./existingAccount/QuilletOnboardingExistingAccountScreen');
      return module.QuilletOnboardingExistingAccountScreen;
    }),
    header: 'signUp',
  },
  QuilletOnboardingExistingAccountLinkedScreen: {
    component: lazyScreen(async () => {
      const module = await import('./existingAccount/QuilletOnboardingExistingAccountLinkedScreen');
      return module.QuilletOnboardingExistingAccountLinkedScreen;
    }),
    header: 'existingUser',
    noWayBack: 'always',
  },
};
