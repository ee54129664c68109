import { lazyScreen } from '@/core/navigation/lazyScreen';

/** A loan taken at a shop's till, which is yet to pay there. */
export const barcodeScreens = {
  PosLoanInStoreBarcodeScreen: {
    screen: lazyScreen(() => import('./barcodePages'), 'PosLoanInStoreBarcodeScreen'),
    options: { headerStyle: { backgroundColor: 'backgroundSecondary' } },
    recordKey: 'loanId',
  },
  PosLoanInStorePurchaseCompleteScreen: lazyScreen(
    () => import('./barcodePages'),
    'PosLoanInStorePurchaseCompleteScreen',
  ),
};
