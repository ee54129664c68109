import { readMember } from '@/core/api/apiErrorPredicates';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  getTransferTypeAndThrowError,
  isInstantTransfer,
  type TransferType,
} from '../accounts/transferTypes';
import { getAccountDisplayName } from '../texts/accountTexts';
import { amendDoubt, settleDoubt } from './doubts';
import { idempotencyKeys } from './idempotencyKeys';
import { EarlierTryError, isKeyReused, makeOnce } from './makeOnce';
import { openVisit, RepeatedTransferError } from './openVisit';
import { sendTransfer } from './sendTransfer';
import { type Transfer, transferNameOf } from './Transfer';
import { trailOf } from './traces';
import { isDebitAFTPartialAuthError } from './transferErrors';

type Made = { transferType: TransferType; reply: unknown };

/** Makes the transfers of one visit to a screen, each of them once. */
export function createTransferDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);

  async function settle(
    transfer: Transfer,
    ending: { isMade: boolean },
    userId = selectUserId(store.getState()),
  ) {
    keys.forget(requestOf(transfer));
    await settleDoubt(userId, transferNameOf(transfer), ending);
  }

  async function transferOnce(transfer: Transfer, onReplyLost?: () => void): Promise<Made> {
    const transferType = getTransferTypeAndThrowError(transfer);
    const name = transferNameOf(transfer);
    const userId = selectUserId(store.getState());
    const { amount, toAccount, idempotencyKey: screenKey } = transfer;
    const hasKey = screenKey !== undefined && isInstantTransfer(transferType);
    const payment = {
      userId,
      name,
      amount,
      payee: getAccountDisplayName(toAccount),
      trail: trailOf(transfer),
      key: hasKey ? keys.keyOf(requestOf(transfer), screenKey) : undefined,
      send: (idempotencyKey?: string) =>
        sendTransfer(store.dispatch, transferType, { ...transfer, idempotencyKey }),
      onReplyLost,
    };
    try {
      const reply = await visit.alone(name, screenKey, (isOwnRetry) =>
        makeOnce(store, payment, isOwnRetry),
      );
      if (isAwaitingCustomer(reply)) {
        await amendDoubt(userId, name, { lastArrival: Date.now() + LONGEST_CHECK_MS });
      } else {
        visit.rememberMade(name, screenKey);
        await settle(transfer, { isMade: true }, userId);
      }
      return { transferType, reply };
    } catch (error) {
      if (isKeyUsedUp(error)) await settle(transfer, { isMade: false }, userId);
      throw error;
    }
  }

  return {
    transferOnce,
    /** For a payment that the customer had to confirm, once that is over. */
    settle,
  };
}

/** By then a card's bank has given up asking, and what it let through has arrived. */
const LONGEST_CHECK_MS = 30 * 60_000;

/** The card's bank has something to ask. Until that is over, the same again only leads back to it. */
const isAwaitingCustomer = (reply: unknown) => readMember(reply, 'funding_response') === 'pending';

/**
 * A part of a payment is taken under an id of its own: the same amount again is another payment. A
 * key that another window has used is of no use here.
 */
const isKeyUsedUp = (error: unknown) =>
  isDebitAFTPartialAuthError(error) ||
  isKeyReused(error) ||
  error instanceof EarlierTryError ||
  (error instanceof RepeatedTransferError && error.isMade);

/** Each payment of a wallet is a request of its own. */
const requestOf = (transfer: Transfer) =>
  transferNameOf(transfer) + (transfer.mobilePayPaymentData?.token ?? '');
