import type { InAppLoanPages } from '../screens';
import { PosLoanOnboardingCheckoutReadyScreen } from './PosLoanOnboardingCheckoutReadyScreen';
import { PosLoanOnboardingOfferSelectionScreen } from './PosLoanOnboardingOfferSelectionScreen';
import { PosLoanOnboardingReviewScreen } from './PosLoanOnboardingReviewScreen';

/** From the lender's offers to the loan. */
export const offerScreens: InAppLoanPages = {
  PosLoanOnboardingOfferSelectionScreen: {
    component: PosLoanOnboardingOfferSelectionScreen,
    header: 'step',
    noWayBack: 'always',
  },
  PosLoanOnboardingReviewScreen: { component: PosLoanOnboardingReviewScreen, header: 'step' },
  PosLoanOnboardingCheckoutReadyScreen: {
    component: PosLoanOnboardingCheckoutReadyScreen,
    header: 'ending',
    noWayBack: 'always',
  },
};
