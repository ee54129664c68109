import { setForceRefreshFlagTrue } from '@/core/api/invalidation/setForceRefreshFlagTrue';
import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { waitAtMost } from '@/core/time/delay';
import { bankingApi } from '@/domain/banking/endpoints/bankingApi';
import { bankingPocketsApi } from '@/domain/banking/endpoints/bankingPocketsApi';
import { latestTransactionsRequest } from '@/domain/banking/endpoints/latestTransactionsRequest';
import { isPocketAccount } from '../accounts/accountKinds';
import { getTransferTypeAndThrowError } from '../accounts/getTransferType';
import type { TransferType } from '../accounts/transferTypes';
import { isRepeated } from './isRepeated';
import { LONGEST_LOOK_MS } from './lostReplies';
import type { Transfer } from './Transfer';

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

type Options = { isAnew: boolean };

/** What tells of transfers like this one: plans of those that repeat, else rows of activity. */
export async function readTraces(
  store: Pick<AppStore, 'dispatch' | 'getState'>,
  transfer: Transfer,
  options: Options,
): Promise<string[] | undefined> {
  try {
    const read = isRepeated(transfer.recurringTransfer) ? readPlans : readRows;
    return await waitAtMost(LONGEST_LOOK_MS, read(store, transfer, options));
  } catch {
    return undefined;
  }
}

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
