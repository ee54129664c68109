import { setStackScreens } from '@/core/navigation/hasRoute';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { loanScreens as ownScreens } from '@/modules/loans/screens';

const LoanTransactionDetails = lazyScreen(() =>
  import('@/modules/transactions/details/LoanTransactionDetailsScreen').then(
    (module) => module.LoanTransactionDetailsScreen,
  ),
);

/** All about the customer's loans; a payment shows as transactions of other accounts do. */
export const loanScreens = {
  ...ownScreens,
  LoanTransactionDetails: {
    screen: LoanTransactionDetails,
    options: { title: templateTs1('loanTransactionTitle') },
  },
};

// Told before the stack itself loads: links and many places ask whether what they offer is there.
setStackScreens('LoanDetail', Object.keys(loanScreens));
