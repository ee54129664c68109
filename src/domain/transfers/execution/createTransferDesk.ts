import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { waitAtMost } from '@/core/time/delay';
import {
  getTransferTypeAndThrowError,
  isInstantTransfer,
  type TransferType,
} from '../accounts/transferTypes';
import { isRepeated } from '../recurringTransfers';
import { isReplyLost, LostReplyError } from './lostReplies';
import { openVisit, RepeatedTransferError } from './openVisit';
import { sendTransfer } from './sendTransfer';
import { EarlierTryError, idempotencyKeys, isKeyReused, sendUnderKey } from './sendUnderKey';
import type { Transfer } from './Transfer';
import { lookForTraces, readTraces } from './traces';
import { isDebitAFTPartialAuthError, isDebitOCTSmsStepUpError } from './transferErrors';

type Attempt = {
  name: string;
  transfer: Transfer;
  send: () => Promise<unknown>;
  /** Finding out what became of the transfer takes a while. */
  onReplyLost?: () => void;
};

/** Nobody waits longer for a list that is only needed if something goes wrong. */
const LONGEST_WAIT_MS = 1500;

/** Makes the transfers of one visit to a screen, each of them once. */
export function createTransferDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);

  async function look({ name, transfer, onReplyLost }: Attempt, pauses?: number[]) {
    const clue = visit.findUnsettled(name) ?? {};
    onReplyLost?.();
    await lookForTraces(store, transfer, clue, pauses);
    visit.settle(name);
  }

  /** Without a key only the accounts tell whether a transfer was made. */
  async function sendOnce(attempt: Attempt): Promise<unknown> {
    const { name, transfer, send } = attempt;
    const earlier = visit.findUnsettled(name);
    if (earlier) {
      try {
        await look(attempt, [0]);
        // Whoever comes back may want a second one, and must hear that this is the first.
        if (!earlier.isOwn) throw new RepeatedTransferError(true);
        return undefined;
      } catch (error) {
        if (!(error instanceof LostReplyError && error.isKnownNotMade)) throw error;
      }
    }
    const before = await waitAtMost(
      LONGEST_WAIT_MS,
      readTraces(store, transfer, { isAnew: false }),
    );
    try {
      return await send();
    } catch (error) {
      if (!isReplyLost(error)) throw error;
      if (before) visit.leaveUnsettled(name, { before, likeness: likenessOf(transfer) });
      return look(attempt);
    }
  }

  return async (
    transfer: Transfer,
    onReplyLost?: () => void,
  ): Promise<{ transferType: TransferType; reply: unknown }> => {
    const transferType = getTransferTypeAndThrowError(transfer);
    const name = nameOf(transfer);
    const { idempotencyKey: screenKey } = transfer;
    // Each payment of a wallet is a request of its own.
    const request = name + (transfer.mobilePayPaymentData?.token ?? '');
    const key = screenKey === undefined ? undefined : keys.keyOf(request, screenKey);
    const send = (idempotencyKey?: string) =>
      sendTransfer(store.dispatch, transferType, { ...transfer, idempotencyKey });
    const attempt = { name, transfer, key, send, onReplyLost };
    const finish = () => {
      keys.forget(request);
      visit.settle(name);
    };
    try {
      const reply = await visit.alone(name, screenKey, () =>
        isInstantTransfer(transferType) ? sendUnderKey(visit, attempt) : sendOnce(attempt),
      );
      finish();
      visit.countOther(likenessOf(transfer));
      return { transferType, reply };
    } catch (error) {
      if (isKeyUsedUp(error)) finish();
      throw error;
    }
  };
}

/**
 * A part of a payment, and a push that waits for a code, are ended under ids of their own: the same
 * amount again is another payment. A key that another window has used is of no use here.
 */
const isKeyUsedUp = (error: unknown) =>
  isDebitAFTPartialAuthError(error) ||
  isDebitOCTSmsStepUpError(error) ||
  isKeyReused(error) ||
  error instanceof EarlierTryError ||
  (error instanceof RepeatedTransferError && error.isMade);

/** The same transfer has the same name each time it is tried. */
const nameOf = ({ fromAccount, toAccount, amount, recurringTransfer }: Transfer): string =>
  JSON.stringify([
    fromAccount.id,
    toAccount.id,
    dollarsToPennies(amount),
    isRepeated(recurringTransfer) && recurringTransfer.frequency,
  ]);

/** The same for transfers that look alike in a pocket's activity, which has no ids of accounts. */
function likenessOf(transfer: Transfer): string {
  const { fromAccount, toAccount, amount, recurringTransfer } = transfer;
  if (isRepeated(recurringTransfer)) return nameOf(transfer);
  const pocket = fromAccount.isPocketAccount ? fromAccount : toAccount;
  const transferType = getTransferTypeAndThrowError(transfer);
  return JSON.stringify([transferType, pocket.id, dollarsToPennies(amount)]);
}
