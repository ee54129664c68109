import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags, setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay, waitAtMost } from '@/core/time/delay';
import { bankingApi } from '@/domain/banking/bankingApi';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import type { TransferFrequency } from '@/domain/banking/endpoints';
import { latestTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import { payLaterApi } from '@/domain/payLater/payLaterApi';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransferTypeAndThrowError, type TransferType } from '../accounts/transferTypes';
import { isRepeated } from '../recurringTransfers';
import { LONGEST_LOOK_MS, PAUSES_MS } from './lostReplies';
import type { Transfer } from './Transfer';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Where a payment shows once it is made: in the activity of a pocket or a card, or among what repeats. */
export type Trail = { cents: number } & (
  | {
      pocketId: string;
      isMoneyOut: boolean;
      type:
        | TransferType
        | 'pocket-to-person'
        | 'pay-to-pocket'
        | 'mailed-check'
        | 'bill-payment'
        | 'cash-advance';
    }
  /** It may come from any bank, so the card's own activity tells. */
  | { creditCardAccountId: string; type: 'credit-card-payment' }
  /** A loan of the lender lists what was paid on it. */
  | { loansAccountId: string; loanId: string; type: 'loan-payment' }
  | {
      sourceId: string;
      destinationId: string;
      frequency: TransferFrequency;
      /** Milliseconds since the epoch. */
      startsAt: number;
    }
);

export function trailOf(transfer: Transfer): Trail {
  const { fromAccount, toAccount, amount, recurringTransfer } = transfer;
  const cents = dollarsToPennies(amount);
  if (isRepeated(recurringTransfer)) {
    const { frequency, startDate } = recurringTransfer;
    const ends = { sourceId: fromAccount.id, destinationId: toAccount.id };
    return { cents, ...ends, frequency, startsAt: startDate.getTime() };
  }
  const isMoneyOut = fromAccount.isPocketAccount;
  const pocketId = isMoneyOut ? fromAccount.id : toAccount.id;
  return { cents, pocketId, isMoneyOut, type: getTransferTypeAndThrowError(transfer) };
}

/** One payment as the accounts show it. */
type Trace = { id: string; madeAt: number };

/** What tells a new trace from those that were there. */
export type Baseline = {
  /** The traces that the accounts showed ahead of the payment. */
  before?: string[];
  /** Milliseconds since the epoch; counts where nobody has looked before. */
  since: number;
  /** How many payments were made since that leave the same traces. */
  others?: number;
};

/** "not seen": the accounts were read, and it may still come. "unknown": nobody can tell. */
export type Sighting = 'seen' | 'not seen' | 'unknown';

/** Remembers what the account shows now; the function it gives waits for the money to come in. */
export async function watchForMoney(store: Store, transfer: Transfer) {
  const trail = trailOf(transfer);
  const since = Date.now();
  const before = await readTraces(store, trail, { isAnew: false });
  return () => lookForTraces(store, trail, { before, since });
}

/** Looks until the accounts show a payment that they didn't show before. */
export async function lookForTraces(
  store: Store,
  trail: Trail,
  baseline: Baseline,
  pauses = PAUSES_MS,
): Promise<Sighting> {
  let sighting: Sighting = 'unknown';
  for (const pause of pauses) {
    await delay(pause);
    const traces = await readNow(store, trail);
    if (traces)
      sighting = countNew(traces, baseline) > (baseline.others ?? 0) ? 'seen' : 'not seen';
    if (sighting === 'seen') break;
  }
  invalidateTags(store.dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
  return sighting;
}

const countNew = (traces: Trace[], { before, since }: Baseline): number =>
  traces.filter(({ id, madeAt }) => (before ? !before.includes(id) : madeAt >= since)).length;

/** The ids of all that looks like this payment; nothing when the accounts can't be read. */
export const readTraces = async (...args: Parameters<typeof read>) =>
  (await read(...args))?.map(({ id }) => id);

const readNow = (store: Store, trail: Trail) => read(store, trail, { isAnew: true });

async function read(
  store: Store,
  trail: Trail,
  { isAnew }: { isAnew: boolean },
): Promise<Trace[] | undefined> {
  // A list that a screen has read a moment ago is taken as it is.
  const options = { subscribe: false, forceRefetch: isAnew || FRESH_FOR_SECONDS };
  try {
    return await waitAtMost(LONGEST_LOOK_MS, readKind(store, trail, options));
  } catch {
    return undefined;
  }
}

function readKind(store: Store, trail: Trail, options: ReadOptions): Promise<Trace[]> {
  if ('pocketId' in trail) return readRows(store, trail, options);
  if ('creditCardAccountId' in trail) return readCardPayments(store, trail, options);
  if ('loanId' in trail) return readLoanPayments(store, trail, options);
  return readPlans(store, trail, options);
}

const FRESH_FOR_SECONDS = 30;

type ReadOptions = { subscribe: boolean; forceRefetch: boolean | number };

async function readPlans(
  { dispatch, getState }: Store,
  trail: Extract<Trail, { sourceId: string }>,
  options: ReadOptions,
): Promise<Trace[]> {
  const { initiate } = bankingApi.endpoints.getBankingRecurringTransfers;
  const plans = await dispatch(initiate({ userId: selectUserId(getState()) }, options)).unwrap();
  const alike = plans.filter(
    (plan) =>
      plan.source_id === trail.sourceId &&
      plan.destination_id === trail.destinationId &&
      plan.frequency === trail.frequency &&
      isSameYearMonthDay(new Date(plan.first_transfer_date), new Date(trail.startsAt)) &&
      dollarsToPennies(plan.amount) === trail.cents,
  );
  // They don't tell since when they are there, but hardly anybody wants the same plan twice.
  return alike.map(({ id }) => ({ id, madeAt: Number.POSITIVE_INFINITY }));
}

async function readCardPayments(
  { dispatch }: Store,
  { creditCardAccountId, cents }: Extract<Trail, { creditCardAccountId: string }>,
  options: ReadOptions,
): Promise<Trace[]> {
  const { initiate } = haldenOnboardingApi.endpoints.getCreditCardTransactions;
  const request = initiate({ account_id: creditCardAccountId }, options);
  const { transactions } = await dispatch(request).unwrap();
  return (
    transactions
      .filter(
        ({ type, status, amount }) =>
          type === 'PAYMENT' && status !== 'FAILED' && dollarsToPennies(Math.abs(amount)) === cents,
      )
      // A scheduled one bears the day on which it will be made.
      .map(({ transaction_id, transaction_date = '' }) => ({
        id: transaction_id,
        madeAt: Date.parse(transaction_date),
      }))
  );
}

async function readLoanPayments(
  { dispatch }: Store,
  { loansAccountId: accountId, loanId, cents }: Extract<Trail, { loanId: string }>,
  options: ReadOptions,
): Promise<Trace[]> {
  const request = payLaterApi.endpoints.getLoanById.initiate({ accountId, loanId }, options);
  const { schedule = [] } = await dispatch(request).unwrap();
  return schedule
    .filter(
      ({ status, amount = 0 }) =>
        (status === 'SETTLEMENT_INITIATED' || status === 'SETTLEMENT_CONFIRMED') &&
        dollarsToPennies(amount) === cents,
    )
    .map(({ item_id, date }) => ({ id: item_id, madeAt: Date.parse(date) }));
}

type RowTrail = Extract<Trail, { pocketId: string }>;

/** Which payments leave a row of this kind. A kind that isn't listed may be the row of any. */
const LEFT_BY = new Map<string | undefined, RowTrail['type'][]>([
  ['POCKET_TRANSFER', ['pocket-to-pocket']],
  ['ACH_TRANSFER', ['pocket-to-external', 'external-to-pocket']],
  ['DEBIT_CARD_FUNDING', ['debit-card-to-pocket']],
  ['DEBIT_OCT_OUT', ['pocket-to-debit-card']],
  ['PHYSICAL_CARD', []],
  ['VIRTUAL_CARD', []],
  ['VANTU_TO_VANTU', ['pocket-to-person']],
  ['CASH_ADVANCE_WITHDRAWAL', ['cash-advance']],
  ['CASH_ADVANCE_PAYMENT', ['cash-advance']],
  ['CHECK', ['mailed-check']],
  ['BILL_PAY', ['bill-payment']],
]);

/** While these are pending, they wait for the customer's proof, and may never be sent. */
const HELD_WHILE_PENDING: RowTrail['type'][] = ['pocket-to-debit-card', 'pocket-to-person'];

async function readRows(
  { dispatch, getState }: Store,
  trail: RowTrail,
  options: ReadOptions,
): Promise<Trace[]> {
  const { pocketId } = trail;
  if (options.forceRefetch === true)
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
  const request = latestTransactionsRequest(
    { pocketId, userId: selectUserId(getState()) },
    selectUsesTransactionRefreshEndpoint(getState()),
  );
  const { initiate } = bankingPocketsApi.endpoints.getBankingPocketsPocketIdCombinedTransactions;
  const { transactions } = await dispatch(initiate(request, options)).unwrap();
  return transactions
    .filter((row) => isLeftBy(row, trail))
    .map(({ trn_id, date }) => ({ id: trn_id, madeAt: Date.parse(date) }));
}

const isLeftBy = (row: TransactionListTransaction, { type, isMoneyOut, cents }: RowTrail) =>
  (LEFT_BY.get(row.source_type)?.includes(type) ?? true) &&
  !(row.type === 'PendingTransaction' && HELD_WHILE_PENDING.includes(type)) &&
  row.is_debit === isMoneyOut &&
  dollarsToPennies(row.amount) === cents;
