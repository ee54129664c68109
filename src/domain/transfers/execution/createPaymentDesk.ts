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

/** Makes the payments of one visit to a screen, each under a key: once, however often it is tried. */
export function createPaymentDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);
  const firstKey = createUuid();

  return async function pay(payment: KeyedPayment): Promise<void> {
    const userId = selectUserId(store.getState());
    const { name } = payment;
    const settle = async (isMade: boolean) => {
      keys.forget(name);
      await settleDoubt(userId, name, { isMade });
    };
    const keyed = { ...payment, userId, key: keys.keyOf(name, firstKey) };
    try {
      await visit.alone(name, undefined, (isOwnRetry) => makeOnce(store, keyed, isOwnRetry));
      await settle(true);
    } catch (error) {
      const isMade = error instanceof RepeatedTransferError && error.isMade;
      if (isMade || error instanceof EarlierTryError) await settle(isMade);
      throw error;
    }
  };
}
