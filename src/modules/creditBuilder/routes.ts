import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CreditInsightsRoutes } from '@/modules/creditInsights/routes';

/** The credit builder and the credit score are two tabs of one page. */
export type CreditBuilderRoutes = {
  CreditBuilder:
    | {
        /** One of `CB_TABS`. */
        focusOnTab?: number;
        /** Opens the way to pay, once. */
        displayPaymentSheet?: boolean;
        /** Where the customer came from to pay, and goes back to once it's done. */
        hostScreen?: 'HomeTab';
        /** The first payment by hand was just made. */
        displayFirstPaymentSheet?: boolean;
        displayScoreIncreaseSheet?: boolean;
        displayTradelineSheet?: boolean;
      }
    | undefined;
};

type Account = { pocketId: string };

export type CreditBuilderDetailRoutes = CreditBuilderRoutes & {
  CreditBuilderSettings: Account & {
    /** Chosen a moment ago. */
    payoutDestinationId?: string;
  };
  /** Dollars, as chosen for when autopay is turned on. */
  CreditBuilderAutopaySettings: Account & { amount?: number };
  CreditBuilderAutopayAmount: Account & { amount?: number };
  CreditBuilderPayoutMethod: Account & { selectedPayoutAccountId?: string };
  /** What pays this time; the dollars are kept for the way back. */
  CreditBuilderAccountSelection: Account & { amount?: number };
  CreditBuilderPaymentActivity: Account;
  CreditBuilderHistory: undefined;
  CreditBuilderPreviousActivity: Account & { navTitle: string; creditBuilderId?: string };
  CreditBuilderSetAsideFunds: { isModal: true };
  CreditBuilderAutoCancelled: Account;
  CreditBuilderManualCancelled: undefined;
  CreditBuilderBKDeceasedCancelled: { description?: string } | undefined;
  CreditBuilderCustomErrorScreen: { errorTitle?: string; errorMessage?: string } | undefined;
};

export type CreditBuilderDetailStackRoutes = {
  /** Lies over the screen on which the payment was made. */
  CreditBuilderPaymentSuccess: {
    isFirstPayment: boolean;
    /** Other banks take some days. */
    isOnItsWay?: boolean;
    hostScreen: 'HomeTab' | 'CreditBuilder';
  };
  CreditBuilderDetail: NavigatorScreenParams<CreditBuilderDetailRoutes & CreditInsightsRoutes>;
};
