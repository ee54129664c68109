import {
  BANKING_USER_PATHS,
  type DebitAFTSendLimits,
  type SendLimit,
} from '../../../../src/domain/bankingUser/endpoints.ts';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { get, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS } from '../calendar.ts';
import { entriesOf } from '../ledger/ledger.ts';

const PERIOD_IN_MS = 30 * DAY_IN_MS;

/** What thirty days allow of each kind of transfer. */
const CENTS_ALLOWED: Record<string, number> = {
  [TRN_CODE.PUSH_TO_CARD]: 2_500_00,
  [TRN_CODE.CARD_FUNDING]: 1_000_00,
  [TRN_CODE.BANK_TRANSFER_IN]: 10_000_00,
  [TRN_CODE.BANK_TRANSFER_OUT]: 10_000_00,
};
/** Whichever way the money goes, it counts. */
const BANK_TRANSFERS: string[] = [TRN_CODE.BANK_TRANSFER_IN, TRN_CODE.BANK_TRANSFER_OUT];
export const LEAST_CARD_FUNDING = 10;

function centsLeft(customer: Customer, code: string): number {
  const since = new Date(customer.clock.now() - PERIOD_IN_MS).toISOString();
  const codes = BANK_TRANSFERS.includes(code) ? BANK_TRANSFERS : [code];
  const used = entriesOf(customer)
    .filter(({ trn_code = '', date }) => codes.includes(trn_code) && date > since)
    .reduce((cents, { amount }) => cents + toCents(amount), 0);
  return Math.max((CENTS_ALLOWED[code] ?? 0) - used, 0);
}

export function requireWithinLimit(customer: Customer, code: string, cents: number) {
  if (cents > centsLeft(customer, code)) throw typeError(422, 'LIMIT_EXCEEDED');
}

const limitOf = (customer: Customer, code: string): SendLimit => ({
  amount: toDollars(CENTS_ALLOWED[code] ?? 0),
  remaining: toDollars(centsLeft(customer, code)),
});

export const limitRoutes: Route[] = [
  get<SendLimit>(BANKING_USER_PATHS.DEBIT_OCT_LIMITS, ({ customer }) =>
    limitOf(customer, TRN_CODE.PUSH_TO_CARD),
  ),
  get<DebitAFTSendLimits>(BANKING_USER_PATHS.DEBIT_AFT_LIMITS, ({ customer }) => ({
    ...limitOf(customer, TRN_CODE.CARD_FUNDING),
    minimum_amount: LEAST_CARD_FUNDING,
  })),
  get<SendLimit>(BANKING_USER_PATHS.ACH_LIMITS, ({ customer }) =>
    limitOf(customer, TRN_CODE.BANK_TRANSFER_IN),
  ),
];
