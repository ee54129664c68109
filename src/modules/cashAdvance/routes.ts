import type { NavigatorScreenParams } from '@react-navigation/native';

export type CashAdvanceRoutes = {
  CashAdvanceFTUXScreen: undefined;
  CashAdvanceRequestAmountScreen: {
    cashAdvanceAccountId: string;
    cashAdvanceRequestFeePercentage: number;
    cashAdvanceRequestMinLimit: number;
    cashAdvanceRequestMaxLimit: number;
    showBackButton?: boolean;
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

export type CashAdvanceStackRoutes = {
  CashAdvance: NavigatorScreenParams<CashAdvanceRoutes> | undefined;
};
