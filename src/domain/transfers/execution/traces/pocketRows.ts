import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { readPocketActivity } from '@/domain/banking/pockets/readActivity';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import type { PaymentKind, ReadOptions, Store } from './PaymentKind';

type InPocket = { pocketId: string; isMoneyOut: boolean };
type Row = Pick<
  TransactionListTransaction,
  'source_type' | 'type' | 'is_debit' | 'amount' | 'canceled_date' | 'vantu_to_vantu_details'
>;

/** Sources of rows whose payments are known. Any other may be the row of any payment. */
const KNOWN_SOURCES = new Set(['PHYSICAL_CARD', 'VIRTUAL_CARD', 'REWARDS_REDEMPTION']);

type Rules = {
  /** What the rows of these payments name as their source. */
  sources?: string[];
  /** A pending one waits for the customer's proof, and may never be sent. */
  isHeldWhilePending?: boolean;
  /** Says of a pending one whether it was sent all the same; nothing where it may still be. */
  isPendingSent?: (store: Store, row: Row) => Promise<boolean | undefined>;
  canBeCanceled?: boolean;
  /** What these payments change beside the pocket. */
  touches?: PaymentKind<InPocket>['touches'];
};

/** Payments that show in the activity of a pocket. */
export function inPocket(
  toldAt: PaymentKind<InPocket>['toldAt'],
  {
    sources = [],
    isHeldWhilePending = false,
    isPendingSent,
    canBeCanceled,
    touches = [],
  }: Rules = {},
) {
  for (const source of sources) KNOWN_SOURCES.add(source);

  const isRowOf = (row: Row, trail: InPocket & { cents: number }) =>
    (sources.includes(row.source_type ?? '') || !KNOWN_SOURCES.has(row.source_type ?? '')) &&
    !(isHeldWhilePending && row.type === 'PendingTransaction') &&
    !row.canceled_date &&
    row.is_debit === trail.isMoneyOut &&
    // Lists take either sign, too: `is_debit` alone tells the direction.
    dollarsToPennies(Math.abs(row.amount)) === trail.cents;

  return {
    toldAt,
    canBeCanceled,
    touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG, ...touches],
    async read(store: Store, trail: InPocket & { cents: number }, options: ReadOptions) {
      const rows = (await readPocketActivity(store, trail.pocketId, options)).filter((row) =>
        isRowOf(row, trail),
      );
      const areSent = await Promise.all(
        rows.map(
          (row) => row.type !== 'PendingTransaction' || !isPendingSent || isPendingSent(store, row),
        ),
      );
      return rows.flatMap((row, index) => {
        const isSent = areSent[index];
        if (isSent === false) return [];
        return {
          id: getTransactionKey(row),
          madeAt: Date.parse(row.date),
          isUndecided: isSent === undefined,
        };
      });
    },
  } satisfies PaymentKind<InPocket>;
}
