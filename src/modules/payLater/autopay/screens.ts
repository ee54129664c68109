import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Loans that are paid by themselves. */
export const autopayScreens = {
  ManageLoanAutopay: lazyScreen(() =>
    import('./ManageLoanAutopayScreen').then((module) => module.ManageLoanAutopayScreen),
  ),
  ManageLoanAutopayPaymentMethod: lazyScreen(() =>
    import('./ManageLoanAutopayPaymentMethodScreen').then(
      (module) => module.ManageLoanAutopayPaymentMethodScreen,
    ),
  ),
};
