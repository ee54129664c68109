import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { OnboardingCreditBuilderScreen } from './offer/OnboardingCreditBuilderScreen';
import type { CreditBuilderOnboardingRoutes } from './routes';

const info = () => import('./offer/HowItWorksScreens');
const fraudAlert = () => import('./outcomes/fraudAlertScreens');
const endings = () => import('./outcomes/endingScreens');

/** Ways to a new account that pays, which other products have too. */
export type NewAccountScreens = 'PlaidForCreditBuilderScreen' | 'DebitCard';

/** The first one is where customers begin. */
export const creditBuilderOnboardingScreens: ApplicationPages<
  Omit<CreditBuilderOnboardingRoutes, NewAccountScreens>
> = {
  OnboardingCreditBuilderScreen: { component: OnboardingCreditBuilderScreen, header: 'offer' },
  CreditBuilderHowItWorksScreenV3: {
    component: lazyScreen(async () => (await info()).CreditBuilderHowItWorksScreenV3),
    header: 'offer',
  },
  CreditBuilderHowItWorksScreenV5: {
    component: lazyScreen(async () => (await info()).CreditBuilderHowItWorksScreenV5),
    header: 'offer',
  },
  OnboardingCreditBuilderFactaConsentScreen: {
    component: lazyScreen(
      async () => (await fraudAlert()).OnboardingCreditBuilderFactaConsentScreen,
    ),
    header: 'step',
    noWayBack: 'alone',
  },
  OnboardingCreditBuilderFactaTextConfirmScreen: {
    component: lazyScreen(
      async () => (await fraudAlert()).OnboardingCreditBuilderFactaTextConfirmScreen,
    ),
    header: 'waiting',
    noWayBack: 'always',
  },
  CreditBuilderPaymentReviewV4: {
    component: lazyScreen(async () => {
      const module = await import('./review/CreditBuilderPaymentReviewV4Scren');
      return module.CreditBuilderPaymentReviewV4Scren;
    }),
    header: 'step',
    noWayBack: 'alone',
  },
  CreditBuilderGenericErrorScreen: {
    component: lazyScreen(async () => (await endings()).CreditBuilderGenericErrorScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  CreditBuilderDeniedScreen: {
    component: lazyScreen(async () => (await endings()).CreditBuilderDeniedScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  UnexpectedApplicationStateScreen: {
    component: lazyScreen(async () => {
      const module = await import(
        '@/components/onboarding/decisionPages/UnexpectedApplicationStateScreen'
      );
      return module.UnexpectedApplicationStateScreen;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  CreditBuilderExitSpeedbumpModal: {
    component: lazyScreen(async () => (await endings()).CreditBuilderExitSpeedbumpModal),
    header: 'dialog',
  },
};
