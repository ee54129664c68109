import { makeStack } from '@/core/navigation/makeStack';
import { payLaterBankScreens } from '@/modules/bankLinking/payLater/screens';
import type { PayLaterRoutes } from '@/modules/payLater/routes';
import { payLaterScreens } from '@/modules/payLater/screens';

/** All about the loans of the lender; accounts to pay them from are linked by the screens that link banks. */
export const PayLaterStack = makeStack<PayLaterRoutes>({
  ...payLaterScreens,
  ...payLaterBankScreens,
});
