import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { toCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { lastBillPayKey } from '@/domain/billPay/billPayIntroduction';
import type { Biller } from '@/domain/billPay/endpoints';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import type { Bill, BillPayRoutes } from '../routes';
import { createBillDesk } from './createBillDesk';
import { explainBillError } from './explainBillError';
import { getArrivalDay, nameDay } from './paymentDays';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'Bill Pay', teamTag: 'MONEY' });

/** Pays a bill or schedules that, and goes back to the billers, where it shows. */
export function usePayBill() {
  const store = useAppStore();
  const userId = useAppSelector(selectUserId);
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const toast = useToast();
  const [payOnce] = useState(() => createBillDesk(store));
  const { make, isBusy, isMade } = usePaymentUnderWay({
    sendingText: templateTs1('billPaySending'),
    checkingText: templateTs1('billPayStillSending'),
    explain: explainBillError,
    logger,
    failure: 'Unable to pay a bill',
    leave: () => navigation.navigate('BillPay', undefined, { pop: true }),
  });

  const pay = (bill: Bill, biller: Biller) =>
    make(async (onReplyLost) => {
      await payOnce(bill, biller.name, onReplyLost);
      void setItemInAsyncStorage(lastBillPayKey(userId), String(Date.now()));
      toast.show({ ...describeMade(bill, biller), product: 'Cash' });
    });
  return { pay, isBusy, isMade };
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
