import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

const outcomes = () => import('./OutcomeScreens');
const checkout = () => import('./CheckoutScreens');
const stepUps = () => import('./StepUpScreens');

/** For those whose identity is on file: one page, and what may come of it. */
export const knownCustomerScreens: CrossSellScreens = {
  CrossSellBankingMailingAddress: {
    component: lazyScreen(
      () => import('./MailingAddressScreen'),
      'CrossSellBankingMailingAddressScreen',
    ),
    header: 'step',
    worksOnce: true,
    keepsNothing: true,
  },
  DDACrossSellApplicationDenied: {
    component: lazyScreen(outcomes, 'DDACrossSellApplicationDeniedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  DDACrossSellManualReviewRequired: {
    component: lazyScreen(outcomes, 'DDACrossSellManualReviewRequiredScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  DDACrossSellVerifyPiiStepupScreen: {
    component: lazyScreen(stepUps, 'DDACrossSellVerifyPiiStepupScreen'),
    header: 'step',
    noWayBack: 'always',
  },
  DDANonKYCCrossSellIDVStepUpScreen: {
    component: lazyScreen(stepUps, 'DDANonKYCCrossSellIDVStepUpScreen'),
    header: 'step',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },
  DDACrossSellEcomStepUpSpeedbump: {
    component: lazyScreen(checkout, 'DDACrossSellEcomStepUpSpeedbumpScreen'),
    header: 'offer',
    noWayBack: 'always',
  },
  TamloDDACrossSellApplicationApprovedScreen: {
    component: lazyScreen(checkout, 'TamloDDACrossSellApplicationApprovedScreen'),
    header: 'offer',
    noWayBack: 'always',
  },
};
