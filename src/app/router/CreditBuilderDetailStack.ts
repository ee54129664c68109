import { makeStack } from '@/core/navigation/makeStack';
import type { CreditBuilderDetailRoutes } from '@/modules/creditBuilder/routes';
import { creditBuilderScreens } from '@/modules/creditBuilder/screens';
import { CreditBuilderScreen } from '@/tabs/home/creditBuilder/CreditBuilderScreen';
import { creditBuilderScreenOptions } from '@/tabs/home/creditBuilder/creditBuilderScreenOptions';

/** All about the credit builder account and the score that it builds. */
export const CreditBuilderDetailStack = makeStack<CreditBuilderDetailRoutes>({
  CreditBuilder: { screen: CreditBuilderScreen, options: creditBuilderScreenOptions },
  ...creditBuilderScreens,
});
