import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { cashAdvanceApi } from '@/domain/cashAdvance/cashAdvanceApi';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { settleDoubt } from '@/domain/transfers/execution/doubts';
import { idempotencyKeys } from '@/domain/transfers/execution/idempotencyKeys';
import { EarlierTryError, makeOnce } from '@/domain/transfers/execution/makeOnce';
import { openVisit, RepeatedTransferError } from '@/domain/transfers/execution/openVisit';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import '../strings';

/** Money drawn from the advance into a pocket, or paid back from one. Amounts are dollars. */
export type Movement = {
  accountId: string;
  pocket: PocketTransferAccount;
  amount: number;
  /** Made when the screen was opened. */
  idempotencyKey: string;
} & (
  | { kind: 'advance' /** What the customer was told that it costs. */; fee: number }
  | { kind: 'repayment' }
);

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Makes the movements of one visit to a screen, each once however often it is tried. */
export function createMovementDesk(store: Store) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);

  return async (movement: Movement, onReplyLost: () => void): Promise<void> => {
    const userId = selectUserId(store.getState());
    const name = nameOf(movement);
    const { amount, pocket, idempotencyKey } = movement;
    const isAdvance = movement.kind === 'advance';
    const settle = async (isMade: boolean) => {
      keys.forget(name);
      await settleDoubt(userId, name, { isMade });
    };
    const payment = {
      userId,
      name,
      amount,
      payee: isAdvance ? getAccountDisplayName(pocket) : templateTs1('cashAdvancePayeeName'),
      trail: {
        type: 'cash-advance' as const,
        pocketId: pocket.id,
        isMoneyOut: !isAdvance,
        cents: dollarsToPennies(amount),
      },
      key: keys.keyOf(name, idempotencyKey),
      send: (key: string) => send(store, movement, key),
      onReplyLost,
    };
    try {
      await visit.alone(name, idempotencyKey, (isOwnRetry) => makeOnce(store, payment, isOwnRetry));
      visit.rememberMade(name, idempotencyKey);
      await settle(true);
    } catch (error) {
      const isMade = error instanceof RepeatedTransferError && error.isMade;
      if (isMade || error instanceof EarlierTryError) await settle(isMade);
      throw error;
    }
  };
}

const nameOf = ({ kind, accountId, pocket, amount }: Movement): string =>
  JSON.stringify([kind, accountId, pocket.id, dollarsToPennies(amount)]);

const { requestCashAdvance, payCashAdvance } = cashAdvanceApi.endpoints;
const untracked = { track: false };

function send({ dispatch }: Store, movement: Movement, key: string): Promise<void> {
  const body = {
    account_id: movement.accountId,
    amount: movement.amount,
    pocket_id: movement.pocket.id,
    idempotency_key: key,
  };
  return movement.kind === 'advance'
    ? dispatch(requestCashAdvance.initiate({ ...body, fee: movement.fee }, untracked)).unwrap()
    : dispatch(payCashAdvance.initiate(body, untracked)).unwrap();
}
