import type { PosLoanPages } from '../screens';
import { PosLoanOnboardingExistingUserScreen } from './PosLoanOnboardingExistingUserScreen';
import { PosLoanOnboardingKYCReviewScreen } from './PosLoanOnboardingKYCReviewScreen';
import { PosLoanOnboardingKYCUpdateProfileInfoScreen } from './PosLoanOnboardingKYCUpdateProfileInfoScreen';
import { PosLoanOnboardingPendingDecisionScreen } from './PosLoanOnboardingPendingDecisionScreen';
import { PosLoanOnboardingProfileBeforeKYCReview } from './PosLoanOnboardingProfileBeforeKYCReview';

/** From the answers to the lender's decision. */
export const reviewScreens: PosLoanPages = {
  PosLoanOnboardingProfileBeforeKCYReviewScreen: {
    component: PosLoanOnboardingProfileBeforeKYCReview,
    header: 'waiting',
    noWayBack: 'always',
  },
  PosLoanOnboardingKYCReviewScreen: {
    component: PosLoanOnboardingKYCReviewScreen,
    header: 'profile',
    noWayBack: 'always',
  },
  PosLoanOnboardingExistingUserScreen: {
    component: PosLoanOnboardingExistingUserScreen,
    header: 'generic',
    noWayBack: 'always',
  },
  PosLoanOnboardingKYCUpdateProfileInfoScreen: {
    component: PosLoanOnboardingKYCUpdateProfileInfoScreen,
    header: 'closing',
  },
  PosLoanOnboardingPendingDecisionScreen: {
    component: PosLoanOnboardingPendingDecisionScreen,
    header: 'generic',
    noWayBack: 'always',
  },
};
