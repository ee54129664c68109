import type { PosLoanPages } from '../screens';
import {
  PosLoanInStoreApprovalScreen,
  PosLoanInStoreBarcodeScreen,
  PosLoanInStoreLoanAmountScreen,
  PosLoanInStorePurchaseCompleteScreen,
} from './inStorePages';

/** A loan at a shop's till, from its amount to the purchase. */
export const inStoreScreens: PosLoanPages = {
  PosLoanInStoreLoanAmountScreen: {
    component: PosLoanInStoreLoanAmountScreen,
    header: 'inStore',
  },
  PosLoanInStoreApprovalScreen: {
    component: PosLoanInStoreApprovalScreen,
    header: 'inStore',
    noWayBack: 'always',
  },
  PosLoanInStoreBarcodeScreen: {
    component: PosLoanInStoreBarcodeScreen,
    header: 'inStore',
    noWayBack: 'always',
  },
  PosLoanInStorePurchaseCompleteScreen: {
    component: PosLoanInStorePurchaseCompleteScreen,
    header: 'inStore',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },
};
