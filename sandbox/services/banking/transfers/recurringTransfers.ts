import { randomUUID } from 'node:crypto';
import { endOfMonth } from 'date-fns';
import type { RecurringTransfer, TransferFrequency } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { timeInSeries } from '../../../framework/bankTime.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { plan } from '../calendar.ts';
import { payOf } from '../pay/pay.ts';
import { requireAmount } from '../pockets/pockets.ts';
import { refuseForRisk } from './outcomes.ts';

type Party = { id: string; name: string };
type Start = Pick<
  RecurringTransfer,
  'transfer_type' | 'amount' | 'frequency' | 'first_transfer_date'
> & { source: Party; destination: Party; move: () => unknown };

/** Transfers with what each of them does at its times. */
const transfersOf = perCustomer(() => new Map<RecurringTransfer, Start['move']>());
const canceled = new WeakSet<RecurringTransfer>();

/** A canceled transfer moves nothing more, but the list learns of that a moment later. */
const STILL_LISTED_MS = 500;

const EVERY: Partial<Record<TransferFrequency, { days: number }>> = {
  DAILY: { days: 1 },
  WEEKLY: { days: 7 },
  EVERY_OTHER_WEEK: { days: 14 },
};

/** Customers further west may still have the last day of a month that has ended here. */
const LATEST_EVENING_MS = 6 * 60 * 60 * 1000;

function timeOf(first: number, frequency: TransferFrequency, count: number): number {
  if (frequency !== 'END_OF_MONTH') {
    return timeInSeries(first, EVERY[frequency] ?? { months: 1 }, count).getTime();
  }
  const time = timeInSeries(first - LATEST_EVENING_MS, { months: 1 }, count);
  return Math.max(first, endOfMonth(time).getTime());
}

/** Moves the money at each of its times until it is canceled; a time without funds is left out. */
export function startRecurring(customer: Customer, start: Start) {
  const { source, destination, move, transfer_type, amount, frequency, first_transfer_date } =
    start;
  requireAmount(amount);
  refuseForRisk(amount);
  // Where the phone's clock is behind, no days that are over are made up for.
  const first = Math.max(new Date(first_transfer_date).getTime(), customer.clock.now());
  if (Number.isNaN(first) || frequency === 'ONE_TIME') throw typeError(400, 'INVALID_DATE');

  const transfer: RecurringTransfer = {
    transfer_type,
    amount,
    frequency,
    // A day is written as its midnight in UTC, a time as it is.
    first_transfer_date: `${first_transfer_date.slice(0, 10)}T00:00:00.000Z`,
    id: `recurring-${randomUUID()}`,
    source_id: source.id,
    source_name: source.name,
    destination_id: destination.id,
    destination_name: destination.name,
    next_transfer_date: first_transfer_date,
  };
  transfersOf(customer).set(transfer, move);
  if (frequency === 'UPON_DIRECT_DEPOSIT') return;

  const planNext = (count: number) => {
    const at = timeOf(first, frequency, count);
    transfer.next_transfer_date = new Date(at).toISOString();
    plan(customer, at, () => {
      if (canceled.has(transfer)) return;
      tryTo(move);
      planNext(count + 1);
    });
  };
  planNext(0);
}

/** Moves what goes with each direct deposit, as one has come. */
export function moveWithPaycheck(customer: Customer) {
  for (const [transfer, move] of transfersOf(customer)) {
    if (transfer.frequency === 'UPON_DIRECT_DEPOSIT' && !canceled.has(transfer)) tryTo(move);
  }
}

/** What would move money into a pocket or account that is gone, or out of it, ends with it. */
export function endRecurringOf(customer: Customer, id: string) {
  const transfers = transfersOf(customer);
  for (const transfer of transfers.keys()) {
    if (![transfer.source_id, transfer.destination_id].includes(id)) continue;
    canceled.add(transfer);
    transfers.delete(transfer);
  }
}

function tryTo(move: () => unknown) {
  try {
    move();
  } catch {
    // The customer has too little, or one of the accounts is gone.
  }
}

export const recurringTransferRoutes: Route[] = [
  get<RecurringTransfer[]>('/recurring-transfers', ({ customer }) =>
    [...transfersOf(customer).keys()].map((transfer) =>
      transfer.frequency === 'UPON_DIRECT_DEPOSIT'
        ? { ...transfer, next_transfer_date: new Date(payOf(customer).nextAt).toISOString() }
        : transfer,
    ),
  ),
];

export const recurringTransferCommands = [
  bankingCommand('CANCEL_RECURRING_TRANSFER', ({ customer, body }) => {
    const transfers = transfersOf(customer);
    const transfer = [...transfers.keys()].find(
      ({ id, transfer_type }) => id === body.id && transfer_type === body.transfer_type,
    );
    if (!transfer || canceled.has(transfer)) throw notFound('RECURRING_TRANSFER_NOT_FOUND');
    canceled.add(transfer);
    plan(customer, customer.clock.now() + STILL_LISTED_MS, () => transfers.delete(transfer));
  }),
];
