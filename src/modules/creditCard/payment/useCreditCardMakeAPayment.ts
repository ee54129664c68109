import { readNow } from '@/core/api/baseQuery/commands';
import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { waitAtMost } from '@/core/time/delay';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import type { CreditCardPayment } from '@/domain/creditCard/endpoints';
import {
  useCreditCardAccountId,
  useCreditCardUserFeatures,
} from '@/domain/creditCard/useCreditCardAccount';
import { owedChangedRefusal } from '@/domain/transfers/execution/createPaymentDesk';
import { LONGEST_LOOK_MS } from '@/domain/transfers/execution/lostReplies';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { getPaymentThresholds, isStillPayable } from './amounts';
import { leaveOutScheduled } from './earlierPayments';
import { usePaySheet } from './PaySheetContext';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CreditCardMakeAPayment', teamTag: 'CRCD' });

const { creditCardMakeAPayment, getCreditCardAccount } = haldenOnboardingApi.endpoints;

/** Pays the card as the customer has chosen in the sheet: now, or on the chosen day. */
export function useCreditCardMakeAPayment() {
  const store = useAppStore();
  /** The id under which the customer holds the card, and reads its activity. */
  const enrollmentId = useCreditCardAccountId();
  const { feature: mayPay } = useCreditCardUserFeatures('can_make_payment');
  const { accountId, amountToPay, paymentSource, paymentDate, earlier } = usePaySheet();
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

  /** Who owes nothing may pay ahead, so the bank also takes what was paid on another device a moment ago. */
  async function requireOwed(account_id: string) {
    const reading = readNow(store, getCreditCardAccount, { account_id });
    const reply = await waitAtMost(LONGEST_LOOK_MS, reading).catch(() => undefined);
    if (!reply || !amountToPay) return;
    const { account } = reply;
    const due = account.statement?.due_date;
    const thresholds = leaveOutScheduled(getPaymentThresholds(account), earlier, due);
    if (isStillPayable(amountToPay, thresholds, account.total_balance)) return;
    throw owedChangedRefusal();
  }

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
      check: () => requireOwed(enrollmentId),
      send: (idempotencyKey) =>
        store
          .dispatch(
            creditCardMakeAPayment.initiate(
              { accountId, payment, idempotencyKey },
              { track: false },
            ),
          )
          .unwrap(),
    });
  }
  return { pay: payCard, canPay: order !== undefined, isBusy, isMade };
}
