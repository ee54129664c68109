/*
 * Types the parameters of the two late-payment pages: both need the loan's id, and only the notice
 * needs the alert level.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { DelinquentLoanAlert } from '@/domain/loans/loanRules';

export type DelinquentLoanScreens = {
  DelinquentLoanTakeoverScreen: { pocketId: string; delinquentLoanAlert: DelinquentLoanAlert };
  DelinquentLoanLearnMore: { pocketId: string };
};

export type DelinquentLoanRoutes = { DelinquentLoan: NavigatorScreenParams<DelinquentLoanScreens> };
