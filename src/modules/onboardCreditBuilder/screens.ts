/*
 * Maps the pages of the application to their components, their kind of header and, for some, a
 * rule on going back. The first page is imported outright and is there at once; the others go
 * through `lazyScreen`, which gets a loader and the name of the export to take from it. The pages
 * for adding a bank or a debit card are left out by type, so they don't belong in this table.
 */
import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { OnboardingCreditBuilderScreen } from './offer/OnboardingCreditBuilderScreen';
import type { CreditBuilderOnboardingRoutes } from './routes';

/**
 * A function, so that the import starts when it is called and not when this module loads. Both How
 * It Works pages use it, and the module is still evaluated only once.
 */
const info = () => import('./offer/HowItWorksScreens');
/**
 * The names passed along with a loader have to be exports of the module it imports.
 */
const fraudAlert = () => import('./outcomes/fraudAlertScreens');
/**
 * Serves the error page, the denial and the exit dialog. The first two never offer a way back; the
 * dialog sets no such rule.
 */
const endings = () => import('./outcomes/endingScreens');

/** Ways to a new account that pays, which other products have too. */
export type NewAccountScreens = 'PlaidForCreditBuilderScreen' | 'DebitCard';

/** The first one is where customers begin. */
export const creditBuilderOnboardingScreens: ApplicationPages<
  Omit<CreditBuilderOnboardingRoutes, NewAccountScreens>
> = {
  OnboardingCreditBuilderScreen: { component: OnboardingCreditBuilderScreen, header: 'offer' },
  CreditBuilderHowItWorksScreenV3: {
    component: lazyScreen(info, 'CreditBuilderHowItWorksScreenV3'),
    header: 'offer',
  },
  CreditBuilderHowItWorksScreenV5: {
    component: lazyScreen(info, 'CreditBuilderHowItWorksScreenV5'),
    header: 'offer',
  },
  OnboardingCreditBuilderFactaConsentScreen: {
    component: lazyScreen(fraudAlert, 'OnboardingCreditBuilderFactaConsentScreen'),
    header: 'step',
    noWayBack: 'alone',
  },
  OnboardingCreditBuilderFactaTextConfirmScreen: {
    component: lazyScreen(fraudAlert, 'OnboardingCreditBuilderFactaTextConfirmScreen'),
    header: 'waiting',
    noWayBack: 'always',
  },
  CreditBuilderPaymentReviewV4: {
    component: lazyScreen(
      () => import('./review/CreditBuilderPaymentReviewV4Scren'),
      'CreditBuilderPaymentReviewV4Scren',
    ),
    header: 'step',
    noWayBack: 'alone',
  },
  CreditBuilderGenericErrorScreen: {
    component: lazyScreen(endings, 'CreditBuilderGenericErrorScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  CreditBuilderDeniedScreen: {
    component: lazyScreen(endings, 'CreditBuilderDeniedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  UnexpectedApplicationStateScreen: {
    component: lazyScreen(
      () => import('@/components/onboarding/decisionPages/UnexpectedApplicationStateScreen'),
      'UnexpectedApplicationStateScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  CreditBuilderExitSpeedbumpModal: {
    component: lazyScreen(endings, 'CreditBuilderExitSpeedbumpModal'),
    header: 'dialog',
  },
};
