/*
 * Maps the route names of the loan detail screens to their components and header titles. Each
 * component is passed as a function that imports its module, so listing a route here doesn't load
 * the screen. The titles come from a small table that is imported at once, because a header can be
 * drawn before the screen's own module has run.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/** A loan, what became of it and how it is looked after. */
export const detailsScreens = {
  InProgressLoanDetails: {
    screen: lazyScreen(
      () => import('./InProgressLoanDetailsScreen'),
      'InProgressLoanDetailsScreen',
    ),
    options: () => ({ title: templateTs1('payLaterInProgressTabHeader') }),
    recordKey: 'loanId',
  },
  CompletedLoanDetails: {
    screen: lazyScreen(() => import('./CompletedLoanDetailsScreen'), 'CompletedLoanDetailsScreen'),
    options: () => ({ title: templateTs1('payLaterCompletedTabHeader') }),
  },
  ManageLoan: {
    screen: lazyScreen(() => import('./ManageLoanScreen'), 'ManageLoanScreen'),
    options: () => ({ title: templateTs1('payLaterManageLoanHeader') }),
  },
  PausedPayment: lazyScreen(() => import('./PausedPaymentScreen'), 'PausedPaymentScreen'),
  PayLaterAchPaymentSubmitted: lazyScreen(
    () => import('./PayLaterAchPaymentSubmittedScreen'),
    'PayLaterAchPaymentSubmittedScreen',
  ),
};
