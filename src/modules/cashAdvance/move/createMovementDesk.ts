import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { cashAdvanceApi } from '@/domain/cashAdvance/cashAdvanceApi';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { createPaymentDesk } from '@/domain/transfers/execution/createPaymentDesk';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import '../strings';

/** Money drawn from the advance into a pocket, or paid back from one. Amounts are dollars. */
export type Movement = {
  accountId: string;
  pocket: PocketTransferAccount;
  amount: number;
} & (
  | { kind: 'advance' /** What the customer was told that it costs. */; fee: number }
  | { kind: 'repayment' }
);

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const { requestCashAdvance, payCashAdvance } = cashAdvanceApi.endpoints;
const untracked = { track: false };

/** Makes the movements of one visit to a screen, each once however often it is tried. */
export function createMovementDesk(store: Store, screenKey: string) {
  const pay = createPaymentDesk(store, screenKey);

  return (movement: Movement, onReplyLost: () => void): Promise<void> => {
    const { kind, accountId, pocket, amount } = movement;
    const isAdvance = kind === 'advance';
    const cents = dollarsToPennies(amount);
    return pay({
      name: JSON.stringify([kind, accountId, pocket.id, cents]),
      amount,
      payee: isAdvance ? getAccountDisplayName(pocket) : templateTs1('cashAdvancePayeeName'),
      trail: { type: 'cash-advance', pocketId: pocket.id, isMoneyOut: !isAdvance, cents },
      send(key) {
        const body = {
          account_id: accountId,
          amount,
          pocket_id: pocket.id,
          idempotency_key: key,
        };
        return isAdvance
          ? store
              .dispatch(requestCashAdvance.initiate({ ...body, fee: movement.fee }, untracked))
              .unwrap()
          : store.dispatch(payCashAdvance.initiate(body, untracked)).unwrap();
      },
      onReplyLost,
    });
  };
}
