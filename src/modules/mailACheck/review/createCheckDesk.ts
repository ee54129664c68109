import { dollarsToPennies } from '@/core/format/currency';
import type { ApplicationAddress } from '@/core/profile/types';
import type { AppStore } from '@/core/store/createStore';
import { mailedCheckCommands } from '@/domain/banking/commands/mailedCheckCommands';
import { createPaymentDesk } from '@/domain/transfers/execution/createPaymentDesk';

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
  const pay = createPaymentDesk(store);
  const command = mailedCheckCommands.endpoints.bankingCommandMailACheck;

  return (check: Check, onReplyLost: () => void): Promise<void> =>
    pay({
      name: nameOf(check),
      amount: check.amount,
      payee: check.name,
      trail: {
        type: 'mailed-check',
        pocketId: check.pocketId,
        isMoneyOut: true,
        cents: dollarsToPennies(check.amount),
      },
      send(key) {
        const order = {
          amount: check.amount,
          pocket_id: check.pocketId,
          recipient_name: check.name,
          recipient_address: check.address,
          memo: check.memo,
          idempotency_key: key,
        };
        return store.dispatch(command.initiate(order, { track: false })).unwrap();
      },
      onReplyLost,
    });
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
