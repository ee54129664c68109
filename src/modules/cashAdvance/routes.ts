import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export type CashAdvanceRoutes = {
  CashAdvanceFTUXScreen: undefined;
  CashAdvanceRequestAmountScreen: {
    cashAdvanceAccountId: string;
    cashAdvanceRequestFeePercentage: number;
    cashAdvanceRequestMinLimit: number;
    cashAdvanceRequestMaxLimit: number;
    showBackButton?: boolean;
  };
  CashAdvanceReviewAdvanceRequestScreen: {
    /** Names this request, so that the advance is paid out once. */
    idempotencyKey: string;
    cashAdvanceAccountId: string;
    cashAdvanceRequestFeePercentage: number;
    /** Dollars. */
    cashAdvanceAmount: number;
  };
  CashAdvancePaymentScreen: {
    /** Names this repayment, so that it moves money once. */
    idempotencyKey: string;
    cashAdvanceAccountId: string;
    cashAdvanceUnpaidBalance: number;
  };
  CashAdvanceActivityScreen: undefined;
  CashAdvanceTransactionDetailsScreen: {
    accountId: string;
    transactionId: string;
    sequenceNumber: string | number;
  };
};

/** For the screens of the stack, to open each other. */
export type CashAdvanceNavigation = NativeStackNavigationProp<CashAdvanceRoutes>;

export type CashAdvanceStackRoutes = {
  CashAdvance: NavigatorScreenParams<CashAdvanceRoutes> | undefined;
};
