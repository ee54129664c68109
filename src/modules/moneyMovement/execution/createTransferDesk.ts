import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidation/invalidateTags';
import { dollarsToPennies } from '@/core/format/currency/dollarsToPennies';
import type { AppStore } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import { getTransferTypeAndThrowError } from '@/modules/banking/transferAccounts/getTransferType';
import {
  isInstantTransfer,
  type TransferType,
} from '@/modules/banking/transferAccounts/transferTypes';
import { isDebitAFTPartialAuthError } from '../rules/transferErrors';
import { idempotencyKeys } from './idempotencyKeys';
import { isRepeated } from './isRepeated';
import { askAgain, isReplyLost, LostReplyError, lookForTraces } from './lostReplies';
import { readTraces } from './readTraces';
import { sendTransfer } from './sendTransfer';
import type { Transfer } from './Transfer';

type Attempt = {
  name: string;
  transfer: Transfer;
  send: () => Promise<unknown>;
  /** Finding out what became of the transfer takes a while. */
  onReplyLost?: () => void;
};

/** The same transfer has the same name each time it is tried. */
const nameOf = ({ fromAccount, toAccount, amount, recurringTransfer, ...rest }: Transfer): string =>
  JSON.stringify([
    rest.mobilePayPaymentData?.token ?? fromAccount.id,
    toAccount.id,
    dollarsToPennies(amount),
    isRepeated(recurringTransfer) && recurringTransfer.frequency,
  ]);

/** Nobody waits longer for a list that is only needed if something goes wrong. */
const LONGEST_WAIT_MS = 1500;

/** Makes the transfers of one visit to a screen, each of them once. */
export function createTransferDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  /** What the accounts showed before a transfer that may or may not have been made. */
  const beforeUnsettled = new Map<string, string[]>();

  async function look({ name, transfer, onReplyLost }: Attempt, pauses?: number[]) {
    const before = beforeUnsettled.get(name);
    onReplyLost?.();
    try {
      if (!before) throw new LostReplyError(false);
      await lookForTraces(() => readTraces(store, transfer, { isAnew: true }), before, pauses);
      beforeUnsettled.delete(name);
    } finally {
      invalidateTags(store.dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
    }
  }

  /** The back end knows the key, so asking again never moves money twice. */
  async function sendUnderKey({ send, onReplyLost }: Attempt): Promise<unknown> {
    try {
      return await send();
    } catch (error) {
      if (!isReplyLost(error)) throw error;
      onReplyLost?.();
      return askAgain(send);
    }
  }

  /** Without a key only the accounts tell whether a transfer was made. */
  async function sendOnce(attempt: Attempt): Promise<unknown> {
    const { name, transfer, send } = attempt;
    if (beforeUnsettled.has(name)) {
      try {
        return await look(attempt, [0]);
      } catch (error) {
        if (!(error instanceof LostReplyError && error.isKnownNotMade)) throw error;
      }
    }
    const before = await Promise.race([
      readTraces(store, transfer, { isAnew: false }),
      delay(LONGEST_WAIT_MS).then(() => undefined),
    ]);
    try {
      return await send();
    } catch (error) {
      if (!isReplyLost(error)) throw error;
      if (before) beforeUnsettled.set(name, before);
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
    const idempotencyKey = screenKey === undefined ? undefined : keys.keyOf(name, screenKey);
    const send = () => sendTransfer(store.dispatch, transferType, { ...transfer, idempotencyKey });
    const attempt = { name, transfer, send, onReplyLost };
    try {
      const reply = await (isInstantTransfer(transferType)
        ? sendUnderKey(attempt)
        : sendOnce(attempt));
      keys.forget(name);
      return { transferType, reply };
    } catch (error) {
      // The part is taken or given back for itself; the same amount again is another payment.
      if (isDebitAFTPartialAuthError(error)) keys.forget(name);
      throw error;
    }
  };
}
