import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { dollarsToPennies, toCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { billPayApi } from '@/domain/billPay/billPayApi';
import type { Biller } from '@/domain/billPay/endpoints';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import type { Bill, BillPayRoutes } from '../routes';
import { getArrivalDay, nameDay } from './paymentDays';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'Bill Pay', teamTag: 'MONEY' });

/** Pays a bill or schedules that, and goes back to the billers, where it shows. */
export function usePayBill() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const toast = useToast();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: {
      name: 'paymentName',
      refusals: {
        INSUFFICIENT_FUNDS: 'billPayNoFundsText',
        BILLER_NOT_FOUND: 'billPayBillerGoneText',
      },
    },
    logger,
    failure: 'Unable to pay a bill',
    leave: () => navigation.navigate('BillPay', undefined, { pop: true }),
  });

  const payBill = (bill: Bill, biller: Biller) =>
    pay(toPayment(dispatch, bill, biller), () =>
      toast.show({ ...describeMade(bill, biller), product: 'Cash' }),
    );
  return { pay: payBill, isBusy, isMade };
}

function toPayment(dispatch: AppDispatch, bill: Bill, biller: Biller): Payment {
  const { billerId, pocketId, amount, paymentDate } = bill;
  const cents = dollarsToPennies(amount);
  const order = { biller_id: billerId, pocket_id: pocketId, amount, payment_date: paymentDate };
  const command = billPayApi.endpoints.billPayCommandPayBill;
  return {
    // Another day after a lost reply must not make it a second payment.
    name: JSON.stringify(['bill', billerId, pocketId, cents]),
    amount,
    payee: biller.name,
    trail: { type: 'bill-payment', pocketId, isMoneyOut: true, cents },
    // What a biller still asks for, nobody tells.
    check: 'as often as asked',
    send: (idempotency_key) =>
      dispatch(command.initiate({ ...order, idempotency_key }, { track: false })).unwrap(),
  };
}

function describeMade({ amount, paymentDate }: Bill, biller: Biller) {
  const bill = { amount: toCurrencyFormat(amount), name: biller.name };
  return paymentDate
    ? {
        header: templateTs1('billPayScheduledHeader'),
        subheader: templateTs1('billPayScheduledText', { ...bill, day: nameDay(paymentDate) }),
      }
    : {
        header: templateTs1('billPayPaidHeader'),
        subheader: templateTs1('billPayPaidText', { ...bill, day: getArrivalDay(biller) }),
      };
}
