import { dollarsToPennies } from '@/core/format/currency';
import type { ApplicationAddress } from '@/core/profile/types';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { mailedCheckCommands } from '@/domain/banking/commands/mailedCheckCommands';
import { settleDoubt } from '@/domain/transfers/execution/doubts';
import { idempotencyKeys } from '@/domain/transfers/execution/idempotencyKeys';
import { EarlierTryError, makeOnce } from '@/domain/transfers/execution/makeOnce';
import { openVisit, RepeatedTransferError } from '@/domain/transfers/execution/openVisit';
import { createUuid } from '@/platform/createUuid';

export type Check = {
  /** Dollars. */
  amount: number;
  pocketId: string;
  name: string;
  address: ApplicationAddress;
  memo?: string;
};

/** Has the checks of one visit to the review mailed, each of them once however often it is tried. */
export function createCheckDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);
  const firstKey = createUuid();
  const command = mailedCheckCommands.endpoints.bankingCommandMailACheck;

  return async function mail(check: Check, onReplyLost: () => void): Promise<void> {
    const userId = selectUserId(store.getState());
    const name = nameOf(check);
    const settle = async (isMade: boolean) => {
      keys.forget(name);
      await settleDoubt(userId, name, { isMade });
    };
    const send = (key: string) => {
      const order = {
        amount: check.amount,
        pocket_id: check.pocketId,
        recipient_name: check.name,
        recipient_address: check.address,
        memo: check.memo,
        idempotency_key: key,
      };
      return store.dispatch(command.initiate(order, { track: false })).unwrap();
    };
    const payment = {
      userId,
      name,
      amount: check.amount,
      payee: check.name,
      trail: {
        type: 'mailed-check' as const,
        pocketId: check.pocketId,
        isMoneyOut: true,
        cents: dollarsToPennies(check.amount),
      },
      key: keys.keyOf(name, firstKey),
      send,
      onReplyLost,
    };
    try {
      await visit.alone(name, undefined, (isOwnRetry) => makeOnce(store, payment, isOwnRetry));
      await settle(true);
    } catch (error) {
      const isMade = error instanceof RepeatedTransferError && error.isMade;
      if (isMade || error instanceof EarlierTryError) await settle(isMade);
      throw error;
    }
  };
}

/** The memo is no part of it: rewording one after a lost reply must not send a second check. */
const nameOf = ({ pocketId, name, address, amount }: Check): string =>
  JSON.stringify([
    'check',
    pocketId,
    name,
    address.address1,
    address.postal_code,
    dollarsToPennies(amount),
  ]);
