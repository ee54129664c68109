import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanDetailRoutes } from '@/modules/loans/routes';
import { loanScreens } from '@/modules/loans/screens';

/** All about the customer's loans; a payment shows as transactions of other accounts do. */
export const LoanDetailStack = makeStack<LoanDetailRoutes>({
  ...loanScreens,
  LoanTransactionDetails: {
    screen: lazyScreen(
      () => import('@/modules/transactions/details/LoanTransactionDetailsScreen'),
      'LoanTransactionDetailsScreen',
    ),
    options: { title: templateTs1('loanTransactionTitle') },
  },
});
