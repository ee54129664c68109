import { differenceInCalendarDays, formatISO } from 'date-fns';
import type { AdvancingEligibilityStatus } from '../../../src/domain/crewline/endpoints.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { book } from '../banking/ledger/ledger.ts';
import { DAYS_BETWEEN_PAYDAYS, payOf } from '../banking/pay/pay.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { refuseForRisk } from '../banking/transfers/outcomes.ts';

/**
 * What everyone is sure to have earned with each day since the last payday, and may have of it. Amounts are cents.
 * The paycheck itself is larger.
 */
const DAILY_NET_PAY = 74_00;
const SHARE_IN_PERCENT = 50;
const LEAST_ADVANCE = 20_00;
const ADVANCES_PER_PAYCHECK = 2;

/** How the customer stands between two paydays. */
export function earningsOf(customer: Customer) {
  if (!customer.enrollments.peek().crewline) throw notFound('CUSTOMER_NOT_FOUND');
  const { advances, nextAt } = payOf(customer);
  const daysLeft = differenceInCalendarDays(nextAt, customer.clock.now());
  const netPay = (DAYS_BETWEEN_PAYDAYS - daysLeft) * DAILY_NET_PAY;
  const advanced = advances.reduce((sum, cents) => sum + cents, 0);
  const available = (netPay * SHARE_IN_PERCENT) / 100 - advanced;
  const left = ADVANCES_PER_PAYCHECK - advances.length;
  return {
    netPay,
    shareInPercent: SHARE_IN_PERCENT,
    least: LEAST_ADVANCE,
    advancesPerPaycheck: ADVANCES_PER_PAYCHECK,
    advanced,
    available,
    left,
    status: statusOf(left, available),
    payDate: formatISO(nextAt, { representation: 'date' }),
  };
}

function statusOf(left: number, available: number): AdvancingEligibilityStatus {
  if (left === 0) return 'UNAVAILABLE_NO_ADVANCES_REMAINING';
  return available < LEAST_ADVANCE ? 'UNAVAILABLE_INSUFFICIENT_ADVANCE_AMOUNT' : 'ELIGIBLE';
}

/** Pays part of the next paycheck into the checking account. */
export function payAdvance(customer: Customer, cents: number) {
  const { status, least, available } = earningsOf(customer);
  const checking = checkingOf(customer);
  const isWithinLimits = cents >= least && cents <= available;
  if (status !== 'ELIGIBLE' || !isWithinLimits || !checking) {
    throw typeError(422, 'ADVANCE_NOT_AVAILABLE');
  }
  refuseForRisk(toDollars(cents));
  payOf(customer).advances.push(cents);
  book(customer, checking, {
    description: 'Fennix',
    category: 'Paycheck',
    trn_code: TRN_CODE.DIRECT_DEPOSIT,
    cents,
  });
}
