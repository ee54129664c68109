import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TransactionDetailsParams } from '@/modules/transactions/routes';

export type LoanRoutes = { Loan: undefined };

/** Where a payment was asked for. */
export type LoanHostScreen =
  | 'BalanceTab'
  | 'LoansTab'
  | 'LoanDetails'
  | 'DelinquentLoanLearnMore'
  | 'DelinquentLoanTakeoverScreen';

type Loan = { pocketId: string };

export type LoanDetailRoutes = {
  /** With anything but an empty text, the way to a payment opens above it, once. */
  LoanDetails: Loan & { triggerRepaymentSheet?: string };
  AllLoans: { showActiveLoans: boolean };
  LoanRepaymentScreen: Loan & { hostScreen?: LoanHostScreen };
  LoanAutopaySettings: Loan;
  LoanTransactionDetails: TransactionDetailsParams & { relatedTrn?: TransactionDetailsParams };
  LoanDisputeInfoPage: { isResolved: boolean };
  /** Dollars. */
  LoanDueNowInfoPage: { dueAmount: number };
  LoanFeePage: undefined;
  LoanPrincipalAndInterestPage: undefined;
  LoanPurchaseComplete: undefined;
  LoanAllCanceled: undefined;
};

export type LoanDetailStackRoutes = {
  LoanDetail: NavigatorScreenParams<LoanDetailRoutes> | undefined;
};
