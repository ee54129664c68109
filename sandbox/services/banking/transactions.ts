import type { CombinedTransactionsReply } from '@/modules/banking/endpoints/combinedTransactions';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '../../../src/core/api/constants/generalConstants.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { pageOf } from '../../framework/pageOf.ts';
import { perCustomer } from '../../framework/perState.ts';
import { type CustomerCall, get, type Route } from '../../framework/route.ts';
import { type Entry, entriesOf } from './ledger.ts';
import { pocketOf } from './pockets.ts';

/** The list that was read last, which a plain read gets again. */
const keptLists = perCustomer(() => new Map<string, Entry[]>());

function listOf(customer: Customer, pocketId: string, isForced: boolean): Entry[] {
  if (!pocketOf(customer, pocketId)) throw notFound('POCKET_NOT_FOUND');
  const kept = keptLists(customer);
  const list =
    (!isForced && kept.get(pocketId)) ||
    entriesOf(customer).filter((entry) => entry.pocketId === pocketId);
  kept.set(pocketId, list);
  return list;
}

const answer =
  (isForced: (query: CustomerCall['query']) => boolean) =>
  ({ customer, params: { pocketId = '' }, query }: CustomerCall): CombinedTransactionsReply => {
    const list = listOf(customer, pocketId, isForced(query));
    const { items, paging } = pageOf(list, query, BANKING_TRANSACTION_FETCH_LIMIT);
    return { ...paging, transactions: items.map(({ pocketId: _, ...row }) => row) };
  };

export const transactionRoutes: Route[] = [
  get(
    '/pockets/:pocketId/transaction/all',
    answer(({ force_refresh }) => force_refresh === 'true'),
  ),
  get(
    '/pockets/:pocketId/transaction/all/refresh',
    answer(() => true),
  ),
];
