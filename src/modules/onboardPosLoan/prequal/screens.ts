import type { PosLoanPages } from '../screens';
import {
  PosLoanPrequalDeniedScreen,
  PosLoanPrequalPurchasePowerScreen,
  PosLoanPrequalSuccessScreen,
} from './prequalPages';

/** What became of the question how much one could borrow. */
export const prequalScreens: PosLoanPages = {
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
