import { PosLoanIncomeCheckLearnMoreScreen } from '@/components/posLoan/prequal/PosLoanIncomeCheckLearnMoreScreen';
import type { PosLoanPages } from '../screens';
import { PosLoanPrequalIncomeCheckScreen } from './PosLoanPrequalIncomeCheckScreen';
import {
  PosLoanPreQualifiedOfferReviewScreen,
  PosLoanPrequalDeniedScreen,
  PosLoanPrequalPurchasePowerScreen,
  PosLoanPrequalSuccessScreen,
} from './prequalPages';

/** What became of the question how much one could borrow. */
export const prequalScreens: PosLoanPages = {
  PosLoanPrequalIncomeCheckScreen: {
    component: PosLoanPrequalIncomeCheckScreen,
    header: 'generic',
    noWayBack: 'always',
  },
  PosLoanIncomeCheckLearnMoreScreen: {
    component: PosLoanIncomeCheckLearnMoreScreen,
    header: 'closing',
  },
  PosLoanPreQualifiedOfferReviewScreen: {
    component: PosLoanPreQualifiedOfferReviewScreen,
    header: 'generic',
    backgroundColor: 'backgroundPrimary',
  },
  PosLoanPrequalSuccessScreen: {
    component: PosLoanPrequalSuccessScreen,
    header: 'prequal',
    noWayBack: 'always',
  },
  PosLoanPrequalPurchasePowerScreen: {
    component: PosLoanPrequalPurchasePowerScreen,
    header: 'prequal',
  },
  PosLoanPrequalDeniedScreen: {
    component: PosLoanPrequalDeniedScreen,
    header: 'prequal',
    noWayBack: 'always',
  },
};
