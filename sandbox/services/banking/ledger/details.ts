import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { loansOf } from '../loans/loans.ts';
import { findLoanEntry } from '../loans/loanTransactions.ts';
import { type Entry, entriesOf } from './ledger.ts';
import { toRow } from './toRow.ts';

const TRACED = ['ACH_TRANSFER', 'DIRECT_DEPOSIT'];
/** A trace number begins with the routing number of the bank that sent the transfer. */
const SENDING_BANK = '08200054';

/** What the customer took back: no list has it, but its details can still be read. */
export const canceledEntriesOf = perCustomer((): Entry[] => []);

export function requireEntry(customer: Customer, id: unknown, sequenceNumber: unknown): Entry {
  const entry =
    [...entriesOf(customer), ...canceledEntriesOf(customer)].find(
      (each) => each.trn_id === id && String(each.sequence_number) === String(sequenceNumber),
    ) ?? findLoanEntry(loansOf(customer), id);
  if (!entry) throw notFound('TRANSACTION_NOT_FOUND');
  return entry;
}

const traceIdOf = ({ date }: Entry) => SENDING_BANK + String(Date.parse(date)).slice(-10, -3);

/** Unlike a row, details always name the other party, and tell of the rows that belong with them. */
function toDetails(entry: Entry, entries: Entry[]): BankingTransactionDetails {
  const origin = entries.find(({ trn_id }) => trn_id === entry.originatingId);
  const outcome = entries.find(({ originatingId }) => originatingId === entry.trn_id);
  return {
    ...(TRACED.includes(entry.source_type ?? '') && { trace_id: traceIdOf(entry) }),
    ...toRow(entry),
    client_display: { description: entry.description, ...entry.client_display },
    ...(origin && { originating_transaction: toRow(origin) }),
    ...(outcome && { linked_transaction: toRow(outcome) }),
  };
}

export const detailsRoutes: Route[] = [
  get<BankingTransactionDetails>(
    '/transactions/:transactionId/:sequenceNumber',
    ({ customer, params }) =>
      toDetails(
        requireEntry(customer, params.transactionId, params.sequenceNumber),
        entriesOf(customer),
      ),
  ),
];
