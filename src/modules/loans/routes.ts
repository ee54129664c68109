import type { NavigatorScreenParams } from '@react-navigation/native';

export type LoanRoutes = { Loan: undefined };

/** Where the screen leads, as it opens it. */
export type LoanTargets = {
  LoanDetail: NavigatorScreenParams<{
    LoanDetails: { pocketId: string };
    LoanAutopaySettings: { pocketId: string };
    LoanRepaymentScreen: { pocketId: string; hostScreen: 'LoansTab' };
  }>;
};
