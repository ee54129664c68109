import type { AdvancingEligibilityStatus } from '../../../src/domain/crewline/endpoints.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { book } from '../banking/ledger/ledger.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { refuseForRisk } from '../banking/transfers/outcomes.ts';

/** What everyone has earned since the last payday, and may have of it. Amounts are cents. */
const NET_PAY = 370_00;
const SHARE_IN_PERCENT = 50;
const LEAST_ADVANCE = 20_00;
const ADVANCES_PER_PAYCHECK = 2;
const DAYS_TO_PAYDAY = 9;

const advancesOf = perCustomer((): number[] => []);

/** How the customer stands between two paydays. */
export function earningsOf(customer: Customer) {
  if (!customer.enrollments.peek().crewline) throw notFound('CUSTOMER_NOT_FOUND');
  const advances = advancesOf(customer);
  const advanced = advances.reduce((sum, cents) => sum + cents, 0);
  const available = (NET_PAY * SHARE_IN_PERCENT) / 100 - advanced;
  const left = ADVANCES_PER_PAYCHECK - advances.length;
  const payday = new Date(customer.clock.now() + DAYS_TO_PAYDAY * DAY_IN_MS);
  return {
    netPay: NET_PAY,
    shareInPercent: SHARE_IN_PERCENT,
    least: LEAST_ADVANCE,
    advancesPerPaycheck: ADVANCES_PER_PAYCHECK,
    advanced,
    available,
    left,
    status: statusOf(left, available),
    payDate: payday.toISOString().slice(0, 'yyyy-MM-dd'.length),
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
  advancesOf(customer).push(cents);
  book(customer, checking, {
    description: 'Fennix',
    category: 'Paycheck',
    trn_code: TRN_CODE.DIRECT_DEPOSIT,
    cents,
  });
}
