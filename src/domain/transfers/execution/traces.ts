import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags, setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay, waitAtMost } from '@/core/time/delay';
import { bankingApi } from '@/domain/banking/bankingApi';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { latestTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import { isPocketAccount } from '../accounts/accountKinds';
import { getTransferTypeAndThrowError, type TransferType } from '../accounts/transferTypes';
import { isRepeated } from '../recurringTransfers';
import { LONGEST_LOOK_MS, LostReplyError, PAUSES_MS } from './lostReplies';
import type { Transfer } from './Transfer';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Remembers what the account shows now; the function it gives waits for the money to come in. */
export async function watchForMoney(store: Store, transfer: Transfer) {
  const before = await readTraces(store, transfer, { isAnew: false });
  return () => lookForTraces(store, transfer, { before });
}

/**
 * Resolves once the accounts show more of such transfers than before, besides what `others` left.
 * Rejects with a `LostReplyError` when they don't, or nobody can tell.
 */
export async function lookForTraces(
  store: Store,
  transfer: Transfer,
  { before, others = 0 }: { before?: string[]; others?: number },
  pauses = PAUSES_MS,
): Promise<void> {
  try {
    if (!before) throw new LostReplyError(false);
    let traces: string[] | undefined;
    for (const pause of pauses) {
      await delay(pause);
      traces = await readTraces(store, transfer, { isAnew: true });
      const added = traces?.filter((trace) => !before.includes(trace)) ?? [];
      if (added.length > others) return;
    }
    throw new LostReplyError(traces !== undefined);
  } finally {
    invalidateTags(store.dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
  }
}

/** What tells of transfers like this one: plans of those that repeat, else rows of activity. */
export async function readTraces(
  store: Store,
  transfer: Transfer,
  options: { isAnew: boolean },
): Promise<string[] | undefined> {
  try {
    const read = isRepeated(transfer.recurringTransfer) ? readPlans : readRows;
    return await waitAtMost(LONGEST_LOOK_MS, read(store, transfer, options));
  } catch {
    return undefined;
  }
}

/** Seconds for which a list that a screen has read is taken as it is. */
const FRESH_FOR = 30;

/** Which transfers leave a row of this kind. A kind that isn't listed may be the row of any. */
const LEFT_BY = new Map<string | undefined, TransferType[]>([
  ['POCKET_TRANSFER', ['pocket-to-pocket']],
  ['ACH_TRANSFER', ['pocket-to-external', 'external-to-pocket']],
  ['DEBIT_CARD_FUNDING', ['debit-card-to-pocket']],
  ['DEBIT_OCT_OUT', ['pocket-to-debit-card']],
  ['PHYSICAL_CARD', []],
  ['VIRTUAL_CARD', []],
  ['VANTU_TO_VANTU', []],
]);

type Read = (...args: Parameters<typeof readTraces>) => Promise<string[]>;

const readPlans: Read = async ({ dispatch, getState }, transfer, { isAnew }) => {
  const { fromAccount, toAccount, recurringTransfer, amount } = transfer;
  const plans = await dispatch(
    bankingApi.endpoints.getBankingRecurringTransfers.initiate(
      { userId: selectUserId(getState()) },
      { subscribe: false, forceRefetch: isAnew || FRESH_FOR },
    ),
  ).unwrap();
  return plans
    .filter(
      (plan) =>
        plan.source_id === fromAccount.id &&
        plan.destination_id === toAccount.id &&
        plan.frequency === recurringTransfer.frequency &&
        dollarsToPennies(plan.amount) === dollarsToPennies(amount),
    )
    .map(({ id }) => id);
};

const readRows: Read = async ({ dispatch, getState }, transfer, { isAnew }) => {
  const { fromAccount, toAccount, amount } = transfer;
  const isMoneyOut = isPocketAccount(fromAccount);
  const pocketId = isMoneyOut ? fromAccount.id : toAccount.id;
  if (isAnew) setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
  const request = latestTransactionsRequest(
    { pocketId, userId: selectUserId(getState()) },
    selectUsesTransactionRefreshEndpoint(getState()),
  );
  const { transactions } = await dispatch(
    bankingPocketsApi.endpoints.getBankingPocketsPocketIdCombinedTransactions.initiate(request, {
      subscribe: false,
      forceRefetch: isAnew || FRESH_FOR,
    }),
  ).unwrap();
  const transferType = getTransferTypeAndThrowError(transfer);
  return transactions
    .filter((row) => LEFT_BY.get(row.source_type)?.includes(transferType) ?? true)
    .filter(
      (row) =>
        row.is_debit === isMoneyOut && dollarsToPennies(row.amount) === dollarsToPennies(amount),
    )
    .map(({ trn_id }) => trn_id);
};
