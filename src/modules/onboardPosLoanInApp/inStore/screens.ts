import type { InAppLoanPages } from '../screens';
import {
  PosLoanInStoreApprovalScreen,
  PosLoanInStoreBarcodeScreen,
  PosLoanInStoreLoanAmountScreen,
  PosLoanInStorePurchaseCompleteScreen,
} from './inStorePages';

/** A loan at a shop's till, from its amount to the purchase. */
export const inStoreScreens: InAppLoanPages = {
  PosLoanInStoreLoanAmountScreen: { component: PosLoanInStoreLoanAmountScreen, header: 'step' },
  PosLoanInStoreApprovalScreen: {
    component: PosLoanInStoreApprovalScreen,
    header: 'step',
    noWayBack: 'always',
  },
  PosLoanInStoreBarcodeScreen: {
    component: PosLoanInStoreBarcodeScreen,
    header: 'step',
    noWayBack: 'always',
  },
  PosLoanInStorePurchaseCompleteScreen: {
    component: PosLoanInStorePurchaseCompleteScreen,
    header: 'ending',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },
};
