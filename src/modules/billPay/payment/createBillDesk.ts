import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { billPayApi } from '@/domain/billPay/billPayApi';
import { createPaymentDesk } from '@/domain/transfers/execution/createPaymentDesk';
import type { Bill } from '../routes';

/** Pays the bills of one visit to the review, each of them once however often it is tried. */
export function createBillDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const pay = createPaymentDesk(store);
  const command = billPayApi.endpoints.billPayCommandPayBill;

  return (bill: Bill, payee: string, onReplyLost: () => void): Promise<void> => {
    const { billerId, pocketId, amount, paymentDate } = bill;
    return pay({
      // Another day after a lost reply must not make it a second payment.
      name: JSON.stringify(['bill', billerId, pocketId, dollarsToPennies(amount)]),
      amount,
      payee,
      trail: {
        type: 'bill-payment',
        pocketId,
        isMoneyOut: true,
        cents: dollarsToPennies(amount),
      },
      send(key) {
        const order = {
          biller_id: billerId,
          pocket_id: pocketId,
          amount,
          payment_date: paymentDate,
          idempotency_key: key,
        };
        return store.dispatch(command.initiate(order, { track: false })).unwrap();
      },
      onReplyLost,
    });
  };
}
