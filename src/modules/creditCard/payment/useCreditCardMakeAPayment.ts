import { readNow } from '@/core/api/baseQuery/commands';
import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppStore } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import type { CreditCardPayment } from '@/domain/creditCard/endpoints';
import {
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';
import { requireOwed } from '@/domain/transfers/execution/requireOwed';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { isStillPayable } from './amounts';
import { getEarlierPayments, getOwed, measureLeft } from './earlierPayments';
import { usePaySheet } from './PaySheetContext';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CreditCardMakeAPayment', teamTag: 'CRCD' });

const { creditCardMakeAPayment, getCreditCardAccount, getCreditCardTransactions } =
  haldenOnboardingApi.endpoints;

/** Pays the card as the customer has chosen in the sheet: now, or on the chosen day. */
export function useCreditCardMakeAPayment() {
  const store = useAppStore();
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

  const financial_device_id = paymentSource?.financial_device_id;
  const order =
    mayPay && accountId && enrollmentId && amountToPay?.value && financial_device_id
      ? { accountId, enrollmentId, amountToPay, financial_device_id }
      : undefined;

  async function payCard(isNow: boolean) {
    if (!order) return;
    const { accountId, enrollmentId, amountToPay, financial_device_id } = order;
    const amount = amountToPay.value;
    const cents = dollarsToPennies(amount);
    const payment: CreditCardPayment = isNow
      ? { payment_type: 'ONE_TIME', amount, financial_device_id }
      : { payment_type: 'SCHEDULED', amount, financial_device_id, date: paymentDate };
    await pay({
      // Another day or account after a lost reply must not make it a second payment.
      name: JSON.stringify(['credit card', accountId, cents]),
      amount,
      payee: templateTs1('creditCardPayPayee'),
      payeeId: accountId,
      trail: { type: 'credit-card-payment', creditCardAccountId: enrollmentId, cents },
      async check() {
        const reading = readOwed(store, enrollmentId);
        await requireOwed(reading, (owed) => isStillPayable(amountToPay, owed));
        return measureLeft(await reading);
      },
      hasNoKey: true,
      send: () =>
        store
          .dispatch(creditCardMakeAPayment.initiate({ accountId, payment }, { track: false }))
          .unwrap(),
    });
  }
  return { pay: payCard, canPay: order !== undefined, isBusy, isMade };
}

/** A payment may just have been made or scheduled on another device. */
async function readOwed(store: AppStore, account_id: string) {
  const { account } = await readNow(store, getCreditCardAccount, { account_id });
  const activity = account.user_features?.can_view_cc_transactions
    ? await readNow(store, getCreditCardTransactions, { account_id })
    : undefined;
  return getOwed(account, getEarlierPayments(activity?.transactions));
}
