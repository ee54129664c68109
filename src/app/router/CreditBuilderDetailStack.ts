import { makeStack } from '@/core/navigation/makeStack';
import type { CreditBuilderDetailRoutes } from '@/modules/creditBuilder/routes';
import { creditBuilderScreens } from '@/modules/creditBuilder/screens';
import type { CreditInsightsRoutes } from '@/modules/creditInsights/routes';
import { creditInsightsScreens } from '@/modules/creditInsights/screens';
import { CreditBuilderScreen } from '@/tabs/home/creditBuilder/CreditBuilderScreen';
import { creditBuilderScreenOptions } from '@/tabs/home/creditBuilder/creditBuilderScreenOptions';

/** All about the credit builder account and the score that it builds. */
export const CreditBuilderDetailStack = makeStack<CreditBuilderDetailRoutes & CreditInsightsRoutes>(
  {
    CreditBuilder: { screen: CreditBuilderScreen, options: creditBuilderScreenOptions },
    ...creditBuilderScreens,
    ...creditInsightsScreens,
  },
);
