import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/** A loan, what became of it and how it is looked after. */
export const detailsScreens = {
  InProgressLoanDetails: {
    screen: lazyScreen(() =>
      import('./InProgressLoanDetailsScreen').then((module) => module.InProgressLoanDetailsScreen),
    ),
    options: () => ({ title: templateTs1('payLaterInProgressTabHeader') }),
    recordKey: 'loanId',
  },
  CompletedLoanDetails: {
    screen: lazyScreen(() =>
      import('./CompletedLoanDetailsScreen').then((module) => module.CompletedLoanDetailsScreen),
    ),
    options: () => ({ title: templateTs1('payLaterCompletedTabHeader') }),
  },
  ManageLoan: {
    screen: lazyScreen(() =>
      import('./ManageLoanScreen').then((module) => module.ManageLoanScreen),
    ),
    options: () => ({ title: templateTs1('payLaterManageLoanHeader') }),
  },
  PausedPayment: lazyScreen(() =>
    import('./PausedPaymentScreen').then((module) => module.PausedPaymentScreen),
  ),
  PayLaterAchPaymentSubmitted: lazyScreen(() =>
    import('./PayLaterAchPaymentSubmittedScreen').then(
      (module) => module.PayLaterAchPaymentSubmittedScreen,
    ),
  ),
};
