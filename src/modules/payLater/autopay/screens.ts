import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Loans that are paid by themselves. */
export const autopayScreens = {
  ManageLoanAutopay: lazyScreen(
    () => import('./ManageLoanAutopayScreen'),
    'ManageLoanAutopayScreen',
  ),
  ManageLoanAutopayPaymentMethod: lazyScreen(
    () => import('./ManageLoanAutopayPaymentMethodScreen'),
    'ManageLoanAutopayPaymentMethodScreen',
  ),
};
