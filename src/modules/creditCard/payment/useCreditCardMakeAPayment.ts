import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import type { CreditCardPayment } from '@/domain/creditCard/endpoints';
import {
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { usePaySheet } from './PaySheetContext';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CreditCardMakeAPayment', teamTag: 'CRCD' });

const { creditCardMakeAPayment } = haldenOnboardingApi.endpoints;

/** Pays the card as the customer has chosen in the sheet: now, or on the chosen day. */
export function useCreditCardMakeAPayment() {
  const dispatch = useAppDispatch();
  /** The id under which the customer holds the card, and reads its activity. */
  const enrollmentId = useCreditCardAccountId();
  const { feature: mayPay } = useCreditCardUserFeatures('can_make_payment');
  const { accountId, amountToPay, paymentSource, paymentDate } = usePaySheet();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: {
      name: 'paymentName',
      product: 'CreditCard',
      refusals: { INSUFFICIENT_FUNDS: 'creditCardPayNoFunds' },
    },
    logger,
    failure: 'Failed to make a credit card payment',
  });

  const amount = amountToPay?.value;
  const financial_device_id = paymentSource?.financial_device_id;
  const order =
    mayPay && accountId && enrollmentId && amount && financial_device_id
      ? { accountId, enrollmentId, choice: { amount, financial_device_id } }
      : undefined;

  async function payCard(isNow: boolean) {
    if (!order) return;
    const { choice, accountId, enrollmentId } = order;
    const cents = dollarsToPennies(choice.amount);
    const payment: CreditCardPayment = isNow
      ? { payment_type: 'ONE_TIME', ...choice }
      : { payment_type: 'SCHEDULED', ...choice, date: paymentDate };
    await pay({
      // Another day or account after a lost reply must not make it a second payment.
      name: JSON.stringify(['credit card', accountId, cents]),
      amount: choice.amount,
      payee: templateTs1('creditCardPayPayee'),
      trail: { type: 'credit-card-payment', creditCardAccountId: enrollmentId, cents },
      send: (idempotencyKey) =>
        dispatch(
          creditCardMakeAPayment.initiate({ accountId, payment, idempotencyKey }, { track: false }),
        ).unwrap(),
    });
  }
  return { pay: payCard, canPay: order !== undefined, isBusy, isMade };
}
