import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { readNow } from '@/core/api/baseQuery/commands';
import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppStore } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { cashAdvanceApi } from '@/domain/cashAdvance/cashAdvanceApi';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import { requireLeft } from '@/domain/transfers/execution/requireOwed';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import '../strings';

/** Money drawn from the advance into a pocket, or paid back from one. Amounts are dollars. */
type Movement = {
  accountId: string;
  pocket: PocketTransferAccount;
  amount: number;
} & (
  | { kind: 'advance' /** What the customer was told that it costs. */; fee: number }
  | { kind: 'repayment' /** What the customer was told. */; owed: number }
);

interface Options {
  /** Made when the screen was opened. */
  idempotencyKey: string;
  leave: () => void;
}

const logger = new EnhancedLogger({ namespace: 'CashAdvance', teamTag: 'CORE_APP' });

const REFUSALS = {
  ADVANCE_UNAVAILABLE: 'cashAdvanceUnavailableRefusalText',
  AMOUNT_OUT_OF_LIMITS: 'cashAdvanceTermsChangedText',
  FEE_CHANGED: 'cashAdvanceTermsChangedText',
  AMOUNT_ABOVE_OWED: 'cashAdvancePaymentOverpayErrorText',
  INSUFFICIENT_FUNDS: 'cashAdvancePaymentNotEnoughFundsErrorText',
};

/** Moves money between an advance and a pocket, and leaves for the page that shows what is owed. */
export function useMoveAdvance({ idempotencyKey, leave }: Options) {
  const store = useAppStore();
  const toast = useToast();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: { refusals: REFUSALS },
    logger,
    failure: 'Unable to move money of an advance',
    leave,
  });

  const move = (movement: Movement, notice: string) =>
    pay({ ...toPayment(store, movement), screenKey: idempotencyKey }, () =>
      // In one line, which leaves what is owed in sight.
      toast.show({ header: notice, product: 'Cash' }),
    );
  return { isMoving: isBusy || isMade, move };
}

function toPayment(store: AppStore, movement: Movement): Payment {
  const { dispatch } = store;
  const { kind, accountId, pocket, amount } = movement;
  const isAdvance = kind === 'advance';
  const cents = dollarsToPennies(amount);
  const order = { account_id: accountId, amount, pocket_id: pocket.id };
  const { requestCashAdvance, payCashAdvance, getCashAdvanceAccount } = cashAdvanceApi.endpoints;
  return {
    name: JSON.stringify([kind, accountId, pocket.id, cents]),
    amount,
    payee: isAdvance ? getAccountDisplayName(pocket) : templateTs1('cashAdvancePayeeName'),
    payeeId: accountId,
    trail: { type: 'cash-advance', pocketId: pocket.id, isMoneyOut: !isAdvance, cents },
    check: isAdvance
      ? 'as often as asked'
      : () =>
          requireLeft(
            readNow(store, getCashAdvanceAccount, { cash_advance_account_id: accountId }).then(
              ({ unpaid_balance }) => unpaid_balance,
            ),
            movement.owed,
          ),
    async send(idempotency_key) {
      const body = { ...order, idempotency_key };
      const command = isAdvance
        ? requestCashAdvance.initiate({ ...body, fee: movement.fee }, { track: false })
        : payCashAdvance.initiate(body, { track: false });
      await dispatch(command).unwrap();
    },
  };
}
