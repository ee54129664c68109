import { useEffect, useRef, useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { isPosLoanPocket } from '../accounts/accountKinds';
import { getTransferTypeAndThrowError, type TransferType } from '../accounts/transferTypes';
import { createPaymentDesk } from './createPaymentDesk';
import { LostReplyError } from './lostReplies';
import { type Transfer, transferNameOf } from './Transfer';
import { isAwaitingBank, toPayment } from './transferPayment';

const logger = new EnhancedLogger({ namespace: 'TRANSFER', teamTag: 'MONEY' });

type Handlers = {
  /** The money moved, or is on its way. */
  onSuccess: (transferType: TransferType) => unknown;
  /** Given the refusal, or a `LostReplyError`. */
  onError: (error: unknown) => void;
  /** In place of `onSuccess` where a card pays a loan: the id of the payment, to be watched. */
  onDebitSuccess?: (paymentId: string) => unknown;
  /** No money moves until the customer has confirmed at this address of the card's bank. */
  onDebitPending?: (url: string) => void;
  /** No reply came, and the accounts are being looked at; one of the others follows. */
  onReplyLost?: () => void;
};

/** Moves money between the customer's accounts: one transfer at a time, and each only once. */
export function useTransferMutation() {
  const store = useAppStore();
  const [desk] = useState(() => createPaymentDesk(store));
  const [status, setStatus] = useState({ isLoading: false });
  const isBusy = useRef(false);

  // Free again only with the render that shows how the last transfer ended.
  useEffect(() => {
    isBusy.current = status.isLoading;
  }, [status]);

  /** For a payment that the customer had to confirm, once that is over. */
  const settle = (transfer: Transfer, ending: { isMade: boolean }) =>
    desk.settle(transferNameOf(transfer), ending);

  /** Gives the call that tells how it ended: what goes wrong there says nothing about the money. */
  async function makeTransfer(
    transfer: Transfer,
    { onSuccess, onError, onDebitSuccess, onDebitPending, onReplyLost }: Handlers,
  ): Promise<() => Promise<void>> {
    try {
      if (paysLoanByCard(transfer) && !onDebitSuccess) {
        throw new Error('Nobody would learn how this card payment of a loan ends');
      }
      const transferType = getTransferTypeAndThrowError(transfer);
      const { reply } = await desk.pay(toPayment(store.dispatch, transfer), onReplyLost);
      const paymentId = readMember(reply, 'debit_card_payment_id');
      if (typeof paymentId === 'string') return () => runSafely(() => onDebitSuccess?.(paymentId));
      if (!isAwaitingBank(reply)) {
        return async () => {
          await runSafely(() => onSuccess(transferType));
          await settle(transfer, { isMade: true });
        };
      }
      const url = readMember(reply, 'redirect_url');
      // The card may be charged all the same.
      if (typeof url !== 'string' || !url || !onDebitPending) throw new LostReplyError();
      return () => runSafely(() => onDebitPending(url));
    } catch (error) {
      return () => runSafely(() => onError(error));
    }
  }

  async function executeTransfer(transfer: Transfer & Handlers): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    setStatus({ isLoading: true });
    const report = await makeTransfer(transfer, transfer);
    setStatus({ isLoading: false });
    await report();
  }
  return { executeTransfer, isMutationLoading: status.isLoading, settle };
}

const paysLoanByCard = ({ fromAccount, toAccount }: Transfer) =>
  fromAccount.isDebitCard && isPosLoanPocket(toAccount);

async function runSafely(handler: () => unknown) {
  try {
    await handler();
  } catch (error) {
    logger.error('A screen failed to show how a transfer ended', { error });
  }
}
