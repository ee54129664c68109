import type { PosLoanPages } from '../screens';
import { PosLoanOnboardingCheckoutReadyScreen } from './PosLoanOnboardingCheckoutReadyScreen';
import { PosLoanOnboardingOfferSelectionScreen } from './PosLoanOnboardingOfferSelectionScreen';
import { PosLoanOnboardingReviewScreen } from './PosLoanOnboardingReviewScreen';

/** From the lender's offers to the loan. */
export const offerScreens: PosLoanPages = {
  PosLoanOnboardingOfferSelectionScreen: {
    component: PosLoanOnboardingOfferSelectionScreen,
    header: 'generic',
  },
  PosLoanOnboardingReviewScreen: { component: PosLoanOnboardingReviewScreen, header: 'generic' },
  PosLoanOnboardingCheckoutReadyScreen: {
    component: PosLoanOnboardingCheckoutReadyScreen,
    header: 'generic',
    noWayBack: 'always',
  },
};
