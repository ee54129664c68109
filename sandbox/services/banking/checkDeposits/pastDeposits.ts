import { readFileSync } from 'node:fs';
import type { RdcCheckStatus, RdcStatusType } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { DAY_IN_MS } from '../calendar.ts';
import type { Booking } from '../ledger/ledger.ts';
import { checkingOf } from '../pockets/pockets.ts';

export const CHECK_DEPOSIT_ROW = {
  description: 'Check deposit',
  category: 'Check',
  trn_code: TRN_CODE.CHECK_DEPOSIT,
  source_type: 'CHECK_MOBILE_DEPOSIT',
};

type PastCheck = { receipt: string; cents: number; daysAgo: [RdcStatusType, number][] };

const PAST_CHECKS: PastCheck[] = [
  {
    receipt: '48201377',
    cents: 18_000,
    daysAgo: [
      ['SUBMITTED', 3],
      ['REVIEW_STARTED', 3],
    ],
  },
  {
    receipt: '48166042',
    cents: 32_550,
    daysAgo: [
      ['SUBMITTED', 19],
      ['APPROVED', 18],
      ['TRANSACTION_COMPLETED', 17],
    ],
  },
];

/** Their days move with the clock, so these checks show none. */
const photoOf = (side: string) =>
  readFileSync(`sandbox/services/banking/checkDeposits/photos/${side}.jpg`, 'base64');

/** Checks that came before the state began, each with its row of activity. */
export const pastDepositsOf = perCustomer((customer: Customer) => {
  const checking = checkingOf(customer);
  if (customer.situation !== 'everything' || !checking) return [];
  return PAST_CHECKS.map(({ receipt, cents, daysAgo }) => {
    const history = daysAgo.map(([status, days]) => ({
      status,
      transaction_date: new Date(customer.clock.now() - days * DAY_IN_MS).toISOString(),
    }));
    const { status = 'SUBMITTED', transaction_date: date } = history.at(-1) ?? {};
    const isDone = status === 'TRANSACTION_COMPLETED';
    const deposit: RdcCheckStatus = {
      front_base64_image: photoOf(`front-${toDollars(cents).toFixed(2)}`),
      back_base64_image: photoOf('back'),
      receipt_number: receipt,
      status,
      original_amount: toDollars(cents),
      approved_amount: isDone ? toDollars(cents) : undefined,
      status_history: history,
    };
    const booking: Booking = {
      ...CHECK_DEPOSIT_ROW,
      type: isDone ? 'PostedTransaction' : 'PendingRDC',
      receipt_number: receipt,
      rdc_status: status,
      cents,
      date,
    };
    return { deposit, booking };
  });
});
