import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { isErrorOfType } from '@/core/api/errors/isErrorOfType';
import { invalidateTags } from '@/core/api/invalidation/invalidateTags';
import { dollarsToPennies } from '@/core/format/currency/dollarsToPennies';
import type { AppStore } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import { getTransferTypeAndThrowError } from '@/modules/banking/transferAccounts/getTransferType';
import {
  isInstantTransfer,
  type TransferType,
} from '@/modules/banking/transferAccounts/transferTypes';
import { isDebitAFTPartialAuthError, isDebitOCTSmsStepUpError } from '../rules/transferErrors';
import { idempotencyKeys } from './idempotencyKeys';
import { isRepeated } from './isRepeated';
import { askAgain, isReplyLost, LostReplyError, lookForTraces } from './lostReplies';
import { openVisit, RepeatedTransferError } from './openVisit';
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

/**
 * A part of a payment, and a push that waits for a code, are ended under ids of their own: the same
 * amount again is another payment. A key that another window has used is of no use here.
 */
const isKeyUsedUp = (error: unknown) =>
  isDebitAFTPartialAuthError(error) ||
  isDebitOCTSmsStepUpError(error) ||
  isErrorOfType(error, 422, 'IDEMPOTENCY_KEY_REUSED') ||
  (error instanceof RepeatedTransferError && error.isMade);

/** Makes the transfers of one visit to a screen, each of them once. */
export function createTransferDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);

  async function look({ name, transfer, onReplyLost }: Attempt, pauses?: number[]) {
    const before = visit.findUnsettled(name)?.before;
    onReplyLost?.();
    try {
      if (!before) throw new LostReplyError(false);
      await lookForTraces(() => readTraces(store, transfer, { isAnew: true }), before, pauses);
      visit.settle(name);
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
    const before = await Promise.race([
      readTraces(store, transfer, { isAnew: false }),
      delay(LONGEST_WAIT_MS).then(() => undefined),
    ]);
    try {
      return await send();
    } catch (error) {
      if (!isReplyLost(error)) throw error;
      if (before) visit.leaveUnsettled(name, { before });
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
    const hasKey = isInstantTransfer(transferType);
    const key =
      visit.findUnsettled(name)?.key ??
      (screenKey === undefined ? undefined : keys.keyOf(name, screenKey));
    const send = () =>
      sendTransfer(store.dispatch, transferType, { ...transfer, idempotencyKey: key });
    const attempt = { name, transfer, send, onReplyLost };
    const finish = () => {
      keys.forget(name);
      visit.settle(name);
    };
    try {
      const reply = await visit.alone(name, screenKey, () =>
        hasKey ? sendUnderKey(attempt) : sendOnce(attempt),
      );
      finish();
      return { transferType, reply };
    } catch (error) {
      if (isKeyUsedUp(error)) finish();
      if (hasKey && error instanceof LostReplyError) visit.leaveUnsettled(name, { key });
      throw error;
    }
  };
}
