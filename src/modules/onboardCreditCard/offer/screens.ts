import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditCardInAppScreens } from '../stack/screens';

/** What is offered, before the questions and after them. */
export const offerScreens: CreditCardInAppScreens = {
  CreditCardInAppOnboardingInterstitialScreen: {
    component: lazyScreen(
      () => import('./interstitial/CreditCardInAppOnboardingInterstitialScreen'),
      'CreditCardInAppOnboardingInterstitialScreen',
    ),
    header: 'offer',
  },
  CreditCardInAppOnboardingFOOCScreen: {
    component: lazyScreen(
      () => import('./firmOffer/CreditCardInAppOnboardingFOOCScreen'),
      'CreditCardInAppOnboardingFOOCScreen',
    ),
    header: 'offer',
  },
  CreditCardInAppOnboardingOfferScreen: {
    component: lazyScreen(
      () => import('./offerPage/OfferPage'),
      'CreditCardInAppOnboardingOfferScreen',
    ),
    header: 'decision',
    step: 2,
    noWayBack: 'alone',
  },
};
