import type {
  RdcCheckStatus,
  RdcDepositReply,
  RdcStatusType,
} from '@/domain/transactions/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { bookPending, entriesOf, pendingMove, replaceEntry } from '../ledger/ledger.ts';
import { type Pocket, pocketOf } from '../pockets/pockets.ts';
import { CHECK_DEPOSIT_ROW, NOT_PAID, pastDepositsOf } from './pastDeposits.ts';

const REVIEW_STARTS_MS = 60_000;
const DAYS_UNTIL_RETURNED = 4;

const depositsOf = perCustomer((customer) =>
  pastDepositsOf(customer).map(({ deposit }) => deposit),
);

export type Check = {
  receiptNumber: string;
  cents: number;
  isRefusedLater: boolean;
  /** Its money is there at first, and taken back some days later. */
  isReturnedLater?: boolean;
  photos?: Pick<RdcCheckStatus, 'front_base64_image' | 'back_base64_image'>;
};

function reach(deposit: RdcCheckStatus, status: RdcStatusType, at: number) {
  deposit.status = status;
  deposit.status_history?.push({ status, transaction_date: new Date(at).toISOString() });
}

function planDecision(
  customer: Customer,
  deposit: RdcCheckStatus,
  pending: ReturnType<typeof bookPending>,
  { days, isRefused = false }: { days: number; isRefused?: boolean },
) {
  plan(customer, customer.clock.now() + days * DAY_IN_MS, (at) => {
    if (isRefused) {
      reach(deposit, 'DECLINED', at);
      deposit.risk_factors = NOT_PAID;
      pending.refuse({ rdc_status: 'DECLINED' });
      return;
    }
    deposit.approved_amount = deposit.original_amount;
    reach(deposit, 'APPROVED', at);
    reach(deposit, 'TRANSACTION_COMPLETED', at);
    pending.arrive();
  });
}

/** The money goes back, also where it has been spent meanwhile. */
function returnCheck(customer: Customer, pocket: Pocket, deposit: RdcCheckStatus, at: number) {
  const entry = entriesOf(customer).find(
    ({ receipt_number }) => receipt_number === deposit.receipt_number,
  );
  if (!entry) return;
  reach(deposit, 'CHECK_RETURNED', at);
  deposit.risk_factors = NOT_PAID;
  pocket.balanceCents -= toCents(entry.amount);
  replaceEntry(customer, entry, [{ ...entry, rdc_status: 'CHECK_RETURNED' }]);
}

/**
 * A check goes through its review by the clock; its money is there, or refused, after a day. Gives the
 * function that takes the check back before.
 */
export function depositCheck(customer: Customer, pocket: Pocket, check: Check) {
  const { receiptNumber, cents, isRefusedLater, isReturnedLater, photos } = check;
  const now = customer.clock.now();
  const deposit: RdcCheckStatus = {
    ...photos,
    receipt_number: receiptNumber,
    status: 'SUBMITTED',
    original_amount: toDollars(cents),
    status_history: [],
  };
  reach(deposit, 'SUBMITTED', now);
  depositsOf(customer).unshift(deposit);

  const pending = bookPending(customer, pocket, {
    ...CHECK_DEPOSIT_ROW,
    type: 'PendingRDC',
    receipt_number: receiptNumber,
    rdc_status: 'SUBMITTED',
    cents,
  });
  plan(customer, now + REVIEW_STARTS_MS, (at) => reach(deposit, 'REVIEW_STARTED', at));
  planDecision(customer, deposit, pending, { days: 1, isRefused: isRefusedLater });
  if (isReturnedLater) {
    plan(customer, now + DAYS_UNTIL_RETURNED * DAY_IN_MS, (at) =>
      returnCheck(customer, pocket, deposit, at),
    );
  }
  return () => {
    depositsOf(customer).splice(depositsOf(customer).indexOf(deposit), 1);
    pending.cancel();
  };
}

/** Checks that were under review before the state began get their decision, too. */
export function planPastDecisions(customer: Customer) {
  for (const { deposit, booking } of pastDepositsOf(customer)) {
    const entry = entriesOf(customer).find(
      ({ receipt_number }) => receipt_number === deposit.receipt_number,
    );
    const pocket = entry && pocketOf(customer, entry.pocketId);
    if (!pocket || !entry || deposit.status !== 'REVIEW_STARTED') continue;
    planDecision(customer, deposit, pendingMove(customer, pocket, entry, booking.cents), {
      days: 2,
    });
  }
}

export const checkDepositRoutes: Route[] = [
  get<{ data: Pick<RdcCheckStatus, 'status'>[] }>('/check-deposits', ({ customer }) => {
    const data = depositsOf(customer).map(({ status }) => ({ status }));
    if (data.length === 0) throw notFound('NO_CHECK_DEPOSITS');
    return { data };
  }),
  get<RdcDepositReply>('/check-deposits/:receiptNumber', ({ customer, params }) => {
    const deposit = depositsOf(customer).find(
      ({ receipt_number }) => receipt_number === params.receiptNumber,
    );
    if (!deposit) throw notFound('CHECK_DEPOSIT_NOT_FOUND');
    const { receipt_number: _, ...reply } = deposit;
    return reply;
  }),
];
