import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { createUuid } from '@/platform/createUuid';
import { settleDoubt } from './doubts';
import { idempotencyKeys } from './idempotencyKeys';
import { EarlierTryError, makeOnce, type Payment } from './makeOnce';
import { openVisit, RepeatedTransferError } from './openVisit';

type KeyedPayment = Pick<
  Payment<string, unknown>,
  'name' | 'amount' | 'payee' | 'trail' | 'send' | 'onReplyLost'
>;

/**
 * Makes the payments of one visit to a screen, each under a key: once, however often it is tried. Where
 * the screen was opened with a key, that is the first, and whoever opens it with the same again hears
 * that the payment is made.
 */
export function createPaymentDesk(
  store: Pick<AppStore, 'dispatch' | 'getState'>,
  screenKey?: string,
) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);
  const firstKey = screenKey ?? createUuid();

  return async function pay(payment: KeyedPayment): Promise<void> {
    const userId = selectUserId(store.getState());
    const { name } = payment;
    const settle = async (isMade: boolean) => {
      keys.forget(name);
      await settleDoubt(userId, name, { isMade });
    };
    const keyed = { ...payment, userId, key: keys.keyOf(name, firstKey) };
    try {
      await visit.alone(name, screenKey, (isOwnRetry) => makeOnce(store, keyed, isOwnRetry));
      visit.rememberMade(name, screenKey);
      await settle(true);
    } catch (error) {
      const isMade = error instanceof RepeatedTransferError && error.isMade;
      if (isMade || error instanceof EarlierTryError) await settle(isMade);
      throw error;
    }
  };
}
