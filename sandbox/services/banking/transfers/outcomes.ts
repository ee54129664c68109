import { typeError } from '../../../framework/ApiError.ts';
import { toCents } from '../../../framework/money.ts';

/** The cents of an amount choose how moving it ends. */
export const OUTCOME = {
  CARD_CHECK: 1,
  NO_FUNDS: 2,
  ISSUER_DECLINE: 3,
  NETWORK_DECLINE: 4,
  PARTLY_ALLOWED: 5,
  RISK: 6,
  PUSH_TIMEOUT: 7,
  PUSH_NEEDS_CODE: 8,
  SEND_NEEDS_TYPED_CODE: 9,
} as const;

export const outcomeOf = (amount: number) => toCents(amount) % 100;

export function refuseForRisk(amount: number) {
  if (outcomeOf(amount) === OUTCOME.RISK) throw typeError(422, 'TRANSFER_DECLINED');
}
