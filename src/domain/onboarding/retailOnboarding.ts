import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import type { Session } from '@/core/session/types';
import { WhoAmIStatus } from './endpoints';
import {
  getDepositAccountWhoAmIStatus,
  hasDepositAccountAppAccess,
  type WhoAmITrigger,
} from './isUserOnboarding';
import { canCallWhoAmI } from './scopeRules';

type Origin = { productIntent?: string; partner?: string };

/** Whether the customer activates a card bought in the partner's store. */
export const isRetailOnboardingUser = ({ productIntent, partner }: Origin): boolean =>
  productIntent === PRODUCT_TYPES.VANTU_BANKING && partner === Partner.GROVANE_RETAIL;

/** Whether such a customer was denied the full account and uses the card from the store. */
export async function isRetailOnboardingLiteExistingUser({
  userId,
  triggerWhoAmIQuery,
  session,
  ...origin
}: Origin & {
  userId?: string;
  triggerWhoAmIQuery: WhoAmITrigger;
  session: Session;
}): Promise<boolean> {
  if (!userId || !canCallWhoAmI(session)) return false;
  const whoAmI = await triggerWhoAmIQuery({ user_id: userId }).unwrap();
  return (
    hasDepositAccountAppAccess(whoAmI) &&
    getDepositAccountWhoAmIStatus(whoAmI) === WhoAmIStatus.Denied &&
    isRetailOnboardingUser(origin)
  );
}
