import { PosLoanIncomeCheckLearnMoreScreen } from '@/components/posLoan/prequal/PosLoanIncomeCheckLearnMoreScreen';
import { PreQualifiedOfferReviewPage } from '@/components/posLoan/prequal/PreQualifiedOfferReviewPage';
import type { InAppLoanPages } from '../screens';
import { PosLoanPrequalDiscoverScreen } from './PosLoanPrequalDiscoverScreen';
import { PosLoanPrequalEligibilityCheckScreen } from './PosLoanPrequalEligibilityCheckScreen';
import { PosLoanPrequalIncomeCheckScreen } from './PosLoanPrequalIncomeCheckScreen';
import {
  PosLoanPreQualInAppOfferReviewScreen,
  PosLoanPrequalCategorySuccessScreen,
  PosLoanPrequalItemSuccessScreen,
} from './successPages';

/** How much a customer could borrow, from the offer to find out to what it would cost. */
export const prequalScreens: InAppLoanPages = {
  PosLoanPrequalDiscoverScreen: {
    component: PosLoanPrequalDiscoverScreen,
    header: 'nested',
    backgroundColor: 'backgroundPrimary',
  },
  PosLoanPrequalEligibilityCheckScreen: {
    component: PosLoanPrequalEligibilityCheckScreen,
    header: 'nested',
    backgroundColor: 'backgroundPrimary',
  },
  PosLoanPrequalIncomeCheckScreen: {
    component: PosLoanPrequalIncomeCheckScreen,
    header: 'nested',
    noWayBack: 'always',
  },
  PosLoanIncomeCheckLearnMoreScreen: {
    component: PosLoanIncomeCheckLearnMoreScreen,
    header: 'closing',
  },
  PosLoanPrequalItemSuccessScreen: {
    component: PosLoanPrequalItemSuccessScreen,
    header: 'nested',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },
  PosLoanPrequalCategorySuccessScreen: {
    component: PosLoanPrequalCategorySuccessScreen,
    header: 'nested',
    backgroundColor: 'backgroundPrimary',
  },
  PosLoanPreQualifiedOfferReviewScreen: {
    component: PreQualifiedOfferReviewPage,
    header: 'nested',
    backgroundColor: 'backgroundPrimary',
  },
  PosLoanPreQualInAppOfferReviewScreen: {
    component: PosLoanPreQualInAppOfferReviewScreen,
    header: 'nested',
    backgroundColor: 'backgroundPrimary',
  },
};
