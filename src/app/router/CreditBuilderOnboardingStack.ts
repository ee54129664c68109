import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeCreditBuilderOnboardingStack } from '@/modules/onboardCreditBuilder/CreditBuilderOnboardingStack';

/** Opening a credit builder account, with the ways to an account that pays it. */
export const CreditBuilderOnboardingStack = makeCreditBuilderOnboardingStack({
  DebitCard: lazyScreen(
    () => import('@/modules/bankLinking/debitCard/DebitCardStack'),
    'DebitCardStack',
  ),
  PlaidForCreditBuilderScreen: lazyScreen(
    () => import('@/modules/bankLinking/creditBuilder/PlaidForCreditBuilderScreen'),
    'PlaidForCreditBuilderScreen',
  ),
});
