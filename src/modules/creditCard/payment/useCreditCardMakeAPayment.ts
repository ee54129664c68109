import { useEffect, useState } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardPayment } from '@/domain/creditCard/endpoints';
import {
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';
import { explainPaymentError } from '@/domain/transfers/execution/explainPaymentError';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { createCardPaymentDesk } from './createCardPaymentDesk';
import { usePaySheet } from './PaySheetContext';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CreditCardMakeAPayment', teamTag: 'CRCD' });

/** Pays the card as the customer has chosen in the sheet: now, or on the chosen day. */
export function useCreditCardMakeAPayment() {
  const store = useAppStore();
  const enrollmentId = useCreditCardAccountId();
  const { feature: mayPay } = useCreditCardUserFeatures('can_make_payment');
  const { accountId, amountToPay, paymentSource, paymentDate, setIsPaying } = usePaySheet();
  const [payOnce] = useState(() => createCardPaymentDesk(store));
  const { make, isBusy, isMade } = usePaymentUnderWay({
    sendingText: templateTs1('creditCardPaySending'),
    checkingText: templateTs1('creditCardPayStillSending'),
    explain: (error) =>
      explainPaymentError(error, { texts: 'creditCardPay', product: 'CreditCard' }),
    logger,
    failure: 'Failed to make a credit card payment',
  });

  useEffect(() => {
    setIsPaying(isBusy);
    return () => setIsPaying(false);
  }, [isBusy, setIsPaying]);

  const amount = amountToPay?.value;
  const financial_device_id = paymentSource?.financial_device_id;
  const order =
    mayPay && accountId && enrollmentId && amount && financial_device_id
      ? { accountId, enrollmentId, choice: { amount, financial_device_id } }
      : undefined;

  const pay = (isNow: boolean) => {
    if (!order) return;
    const { choice, ...accounts } = order;
    const payment: CreditCardPayment = isNow
      ? { payment_type: 'ONE_TIME', ...choice }
      : { payment_type: 'SCHEDULED', ...choice, date: paymentDate };
    return make((onReplyLost) => payOnce({ ...accounts, payment }, onReplyLost));
  };
  return { pay, canPay: order !== undefined, isMade };
}
