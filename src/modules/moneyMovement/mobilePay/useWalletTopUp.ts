import { useRef } from 'react';
import { dollarsToPennies } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MobilePayPaymentData } from '@/domain/banking/commands/bankingCommands';
import { DebitCardTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getMobilePayParams, useMobilePay } from './useMobilePay';
import './strings';

/** Stands for whichever card the customer will pick in the phone's wallet: all that limits cards limits it. */
export const deviceWalletAccount = new DebitCardTransferAccount({
  device_id: 'device-wallet',
  device_type: 'DEBIT',
  info: {},
  device_status: { status: 'AVAILABLE' },
});

/** Sends what the wallet gave, and tells whether the back end has answered, with yes or no. */
type Send = (payment: MobilePayPaymentData) => Promise<boolean>;

/** Has the phone's wallet pay an amount into a pocket, once. */
export function useWalletTopUp(transferAmount: number, pocketId?: string) {
  const { userCanPayWithMobilePay, payWithMobilePay, error } = useMobilePay(
    getMobilePayParams({ transferAmount, label: templateTs1('mobilePayLabel') }),
  );
  const isPaying = useRef(false);
  // A payment that may have gone through is sent again as it was: a new one could charge twice.
  const unanswered = useRef(new Map<string, MobilePayPaymentData>());

  async function payOnce(send: Send) {
    const name = `${dollarsToPennies(transferAmount)} ${pocketId}`;
    const payment = unanswered.current.get(name) ?? (await payWithMobilePay?.());
    if (!payment) return;
    unanswered.current.set(name, payment);
    if (await send(payment)) unanswered.current.delete(name);
  }

  return {
    canPay: userCanPayWithMobilePay,
    wasNotPaid: error !== undefined,
    async pay(send: Send) {
      if (isPaying.current) return;
      isPaying.current = true;
      await payOnce(send).finally(() => {
        isPaying.current = false;
      });
    },
  };
}
