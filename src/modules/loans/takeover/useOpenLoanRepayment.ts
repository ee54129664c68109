/*
 * Binds a loan and the page that asks to the route of the repayment screen, inside the loan detail
 * stack.
 */
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import type { DelinquentLoanScreens } from './routes';

export const useOpenLoanRepayment = (pocketId: string, hostScreen: keyof DelinquentLoanScreens) =>
  useOpenRoute('LoanDetail', {
    screen: 'LoanRepaymentScreen',
    params: { pocketId, hostScreen },
  });
