/*
 * Reads the ids that can show whether a transfer was made. They are read once before the transfer
 * and again when its outcome is in doubt, and `lookForTraces` takes an id that wasn't in the first
 * list as proof. An empty list means that nothing matched, while undefined means that the reading
 * failed; mixing the two up would turn "nobody can tell" into "not made".
 */
import { setForceRefreshFlagTrue } from '@/core/api/invalidation/setForceRefreshFlagTrue';
import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { dollarsToPennies } from '@/core/format/currency/dollarsToPennies';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingApi } from '@/modules/banking/endpoints/bankingApi';
import { bankingPocketsApi } from '@/modules/banking/endpoints/bankingPocketsApi';
import { latestTransactionsRequest } from '@/modules/banking/endpoints/latestTransactionsRequest';
import { isPocketAccount } from '@/modules/banking/transferAccounts/accountKinds';
import { isRepeated } from './isRepeated';
import type { Transfer } from './Transfer';

/** Seconds for which a list that a screen has read is taken as it is. */
const FRESH_FOR = 30;

type Options = { isAnew: boolean };

/** What tells of transfers like this one: plans of those that repeat, else rows of activity. */
export async function readTraces(
  store: Pick<AppStore, 'dispatch' | 'getState'>,
  transfer: Transfer,
  options: Options,
): Promise<string[] | undefined> {
  try {
    // The `await` is needed: if the bare promise were returned, a rejection would pass by the
    // `catch` below.
    return await (isRepeated(transfer.recurringTransfer) ? readPlans : readRows)(
      store,
      transfer,
      options,
    );
  } catch {
    return undefined;
  }
}

type Read = (...args: Parameters<typeof readTraces>) => Promise<string[]>;

const readPlans: Read = async ({ dispatch, getState }, transfer, { isAnew }) => {
  const { fromAccount, toAccount, recurringTransfer, amount } = transfer;
  // `subscribe: false` keeps this single read from holding on to the cache entry, as nothing here
  // would unsubscribe later.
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
  // Between two pockets the sending one is read and its row must be a debit. Money from a card or
  // another bank is looked for as a credit on the receiving pocket.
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
  // Direction and amount narrow the rows down but don't single one out: when $25 is added, an
  // earlier deposit of $25 passes too, and only its id, already in the first list, sets it apart.
  return transactions
    .filter(
      (row) =>
        row.is_debit === isMoneyOut && dollarsToPennies(row.amount) === dollarsToPennies(amount),
    )
    .map(({ trn_id }) => trn_id);
};
