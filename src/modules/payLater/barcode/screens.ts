import { lazyScreen } from '@/core/navigation/lazyScreen';

/** A loan taken at a shop's till, which is yet to pay there. */
export const barcodeScreens = {
  PosLoanInStoreBarcodeScreen: lazyScreen(() =>
    import('./barcodePages').then((module) => module.PosLoanInStoreBarcodeScreen),
  ),
  PosLoanInStorePurchaseCompleteScreen: lazyScreen(() =>
    import('./barcodePages').then((module) => module.PosLoanInStorePurchaseCompleteScreen),
  ),
};
