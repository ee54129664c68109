import type { NavigatorScreenParams } from '@react-navigation/native';

type ActivityRoutes = {
  CreditBuilderPreviousActivity: { navTitle: string; pocketId: string; creditBuilderId: string };
  CreditBuilderPaymentActivity: { pocketId: string };
};

/** Where the payments of a credit builder account are shown. */
export type CreditBuilderDetailRoutes = {
  CreditBuilderDetail: NavigatorScreenParams<ActivityRoutes>;
};
