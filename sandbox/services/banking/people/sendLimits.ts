import {
  SEND_LIMITS_PATH,
  type VantuToVantuSendLimits,
} from '../../../../src/domain/vantuToVantu/endpoints.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { get, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS } from '../calendar.ts';
import { paymentsOf } from './payments.ts';

const CENTS_A_DAY = 1_000_00;
const PAYMENTS_A_DAY = 10;

/** Held payments count, failed ones don't. */
function leftToday(customer: Customer) {
  const made = paymentsOf(customer).filter(
    ({ at, status }) => at > customer.clock.now() - DAY_IN_MS && status !== 'MOVE_FUND_FAILED',
  );
  return {
    cents: made.reduce((left, { cents }) => left - cents, CENTS_A_DAY),
    payments: PAYMENTS_A_DAY - made.length,
  };
}

export function requireWithinSendLimits(customer: Customer, cents: number) {
  const left = leftToday(customer);
  if (left.payments <= 0 || cents > left.cents) throw typeError(422, 'LIMIT_EXCEEDED');
}

export const sendLimitsMayLack = ['amount_limit'];

export const sendLimitRoutes: Route[] = [
  get<VantuToVantuSendLimits>(SEND_LIMITS_PATH, ({ customer }) => {
    const left = leftToday(customer);
    return {
      amount_limit: { amount: toDollars(CENTS_A_DAY), remaining: toDollars(left.cents) },
      velocity_limit: { amount: PAYMENTS_A_DAY, remaining: left.payments },
    };
  }),
];
