import { readFileSync } from 'node:fs';
import type { RdcCheckStatus, RdcStatusType } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer, Situation } from '../../../customers/Customer.ts';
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

type PastCheck = {
  receipt: string;
  cents: number;
  daysAgo: [RdcStatusType, number][];
  /** The photo of the side that the customer has signed. */
  back: string;
};

const OF_EVERY_KIND: PastCheck[] = [
  {
    receipt: '48201377',
    cents: 18_000,
    back: 'back',
    daysAgo: [
      ['SUBMITTED', 3],
      ['REVIEW_STARTED', 3],
    ],
  },
  {
    receipt: '48166042',
    cents: 32_550,
    back: 'back',
    daysAgo: [
      ['SUBMITTED', 19],
      ['APPROVED', 18],
      ['TRANSACTION_COMPLETED', 17],
    ],
  },
];

/** The last wages, from an employer who had nothing left either. */
const RETURNED: PastCheck = {
  receipt: '48179230',
  cents: 64_000,
  back: 'back-finch',
  daysAgo: [
    ['SUBMITTED', 15],
    ['APPROVED', 14],
    ['TRANSACTION_COMPLETED', 14],
    ['CHECK_RETURNED', 9],
  ],
};

const PAST_CHECKS: Partial<Record<Situation, PastCheck[]>> = {
  everything: OF_EVERY_KIND,
  'out of money': [RETURNED],
};

/** Why a check brings no money. */
export const NOT_PAID = [{ localized_description: 'The bank it’s from didn’t pay it.' }];

/** Their days move with the clock, so these checks show none. */
const photoOf = (side: string) =>
  readFileSync(`sandbox/services/banking/checkDeposits/photos/${side}.jpg`, 'base64');

/** Checks that came before the state began, each with its row of activity. */
export const pastDepositsOf = perCustomer((customer: Customer) => {
  const checking = checkingOf(customer);
  if (!checking) return [];
  return (PAST_CHECKS[customer.situation] ?? []).map(({ receipt, cents, daysAgo, back }) => {
    const history = daysAgo.map(([status, days]) => ({
      status,
      transaction_date: new Date(customer.clock.now() - days * DAY_IN_MS).toISOString(),
    }));
    const { status = 'SUBMITTED', transaction_date: date } = history.at(-1) ?? {};
    const isDone = history.some((each) => each.status === 'TRANSACTION_COMPLETED');
    const deposit: RdcCheckStatus = {
      front_base64_image: photoOf(`front-${toDollars(cents).toFixed(2)}`),
      back_base64_image: photoOf(back),
      receipt_number: receipt,
      status,
      original_amount: toDollars(cents),
      approved_amount: isDone ? toDollars(cents) : undefined,
      status_history: history,
      risk_factors: status === 'CHECK_RETURNED' ? NOT_PAID : undefined,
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
