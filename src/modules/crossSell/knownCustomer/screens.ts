import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

const outcomes = () => import('./OutcomeScreens');
const checkout = () => import('./CheckoutScreens');
const stepUps = () => import('./StepUpScreens');

/** For those whose identity is on file: one page, and what may come of it. */
export const knownCustomerScreens: CrossSellScreens = {
  CrossSellBankingMailingAddress: {
    component: lazyScreen(
      async () => (await import('./MailingAddressScreen')).CrossSellBankingMailingAddressScreen,
    ),
    header: 'step',
    worksOnce: true,
  },
  DDACrossSellApplicationDenied: {
    component: lazyScreen(async () => (await outcomes()).DDACrossSellApplicationDeniedScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  DDACrossSellManualReviewRequired: {
    component: lazyScreen(async () => (await outcomes()).DDACrossSellManualReviewRequiredScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  DDACrossSellVerifyPiiStepupScreen: {
    component: lazyScreen(async () => (await stepUps()).DDACrossSellVerifyPiiStepupScreen),
    header: 'step',
    noWayBack: 'always',
  },
  DDANonKYCCrossSellIDVStepUpScreen: {
    component: lazyScreen(async () => (await stepUps()).DDANonKYCCrossSellIDVStepUpScreen),
    header: 'step',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },
  DDACrossSellEcomStepUpSpeedbump: {
    component: lazyScreen(async () => (await checkout()).DDACrossSellEcomStepUpSpeedbumpScreen),
    header: 'offer',
    noWayBack: 'always',
  },
  TamloDDACrossSellApplicationApprovedScreen: {
    component: lazyScreen(
      async () => (await checkout()).TamloDDACrossSellApplicationApprovedScreen,
    ),
    header: 'offer',
    noWayBack: 'always',
  },
};
