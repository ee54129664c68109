import type {
  CombinedTransactionsReply,
  PocketSearchMetaData,
} from '@/domain/transactions/endpoints';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '../../../../src/core/api/constants/generalConstants.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { pageOf } from '../../../framework/pageOf.ts';
import { type CustomerCall, get, type Route } from '../../../framework/route.ts';
import { findCreditBuilder } from '../creditBuilder/creditBuilders.ts';
import { findLoan } from '../loans/loans.ts';
import { postedLoanEntries } from '../loans/loanTransactions.ts';
import { requirePocket } from '../pockets/pockets.ts';
import { keptLists } from './keptLists.ts';
import { type Entry, entriesOf } from './ledger.ts';
import { matches, requireSmallQuery, searchMetaDataOf } from './search.ts';
import { toRow } from './toRow.ts';

const inPocket = (customer: Customer, pocketId: string) =>
  entriesOf(customer).filter((entry) => entry.pocketId === pocketId);

function listOf(customer: Customer, pocketId: string, isForced: boolean): Entry[] {
  // Credit builder accounts keep their own lists, and have nothing else here.
  if (findCreditBuilder(customer, pocketId)) return [];
  const loan = findLoan(customer, pocketId);
  if (loan) return postedLoanEntries(loan);
  requirePocket(customer, pocketId);
  const kept = keptLists(customer);
  const list = (!isForced && kept.get(pocketId)) || inPocket(customer, pocketId);
  kept.set(pocketId, list);
  return list;
}

const TOKEN = 'from-page-';

export function toPage(entries: Entry[], query: CustomerCall['query']): CombinedTransactionsReply {
  requireSmallQuery(query);
  if (query.page && !query.page.startsWith(TOKEN)) throw typeError(400, 'INVALID_TOKEN');
  const { items, paging } = pageOf(
    entries.filter(matches(query)),
    { ...query, page: query.page?.slice(TOKEN.length) },
    BANKING_TRANSACTION_FETCH_LIMIT,
  );
  const next = paging.next ? `${TOKEN}${paging.next}` : '';
  return { ...paging, next, transactions: items.map(toRow) };
}

const answer =
  (isForced: (query: CustomerCall['query']) => boolean) =>
  ({ customer, params: { pocketId = '' }, query }: CustomerCall) =>
    toPage(listOf(customer, pocketId, isForced(query)), query);

/** Details lack the same as rows, and more. */
export const transactionsMayLack = [
  'client_display',
  'user_transaction_date',
  'pocket_name',
  'pocket_type',
  'transaction_owner',
  'trace_id',
  'availability_datetime',
  'counter_party_full_name',
  'note',
  'wallet_device_details',
  'debit_aft_source_details',
  'cash_advance_details',
  'bill_pay_details',
  'pos_geo',
  'check_timeline',
  'memo',
  'partial_funds_availability',
  'percentile',
];

export const transactionRoutes: Route[] = [
  get<CombinedTransactionsReply>(
    '/pockets/:pocketId/transaction/all',
    answer(({ force_refresh }) => force_refresh === 'true'),
  ),
  get<CombinedTransactionsReply>(
    '/pockets/:pocketId/transaction/all/refresh',
    answer(() => true),
  ),
  get<{ data: PocketSearchMetaData }>(
    '/pockets/:pocketId/search-metadata',
    ({ customer, params: { pocketId = '' } }) => {
      requirePocket(customer, pocketId);
      return { data: searchMetaDataOf(inPocket(customer, pocketId)) };
    },
  ),
  get<CombinedTransactionsReply>('/transactions/search', ({ customer, query }) =>
    toPage(entriesOf(customer), query),
  ),
];
