import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CreditInsightsRoutes } from '@/modules/creditInsights/routes';

/** The credit builder and the credit score are two tabs of one page. */
export type CreditBuilderRoutes = {
  CreditBuilder:
    | {
        /** One of `CB_TABS`. */
        focusOnTab?: number;
        /** Congratulates on the first payment made by hand. */
        displayFirstPaymentSheet?: boolean;
        displayScoreIncreaseSheet?: boolean;
        displayTradelineSheet?: boolean;
      }
    | undefined;
};

export type CreditBuilderDetailRoutes = CreditBuilderRoutes & {
  CreditBuilderPaymentActivity: { pocketId: string };
  CreditBuilderPreviousActivity: { navTitle: string; pocketId: string; creditBuilderId: string };
};

export type CreditBuilderDetailStackRoutes = {
  CreditBuilderDetail: NavigatorScreenParams<CreditBuilderDetailRoutes & CreditInsightsRoutes>;
};
