import { setStackScreens } from '@/core/navigation/hasRoute';
import { payLaterBankScreens } from '@/modules/bankLinking/payLater/screens';
import { payLaterScreens as ownScreens } from '@/modules/payLater/screens';

/** All about the loans of the lender; accounts to pay them from are linked by the screens that link banks. */
export const payLaterScreens = { ...ownScreens, ...payLaterBankScreens };

// Told before the stack itself loads: links and many places ask whether what they offer is there.
setStackScreens('PayLater', Object.keys(payLaterScreens));
