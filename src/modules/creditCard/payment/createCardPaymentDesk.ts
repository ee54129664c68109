import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { HALDEN_FINANCIAL_DEVICES_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateHaldenTags, invalidateTags } from '@/core/api/invalidateTags';
import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import type { CreditCardPayment } from '@/domain/creditCard/endpoints';
import { createPaymentDesk } from '@/domain/transfers/execution/createPaymentDesk';
import './strings';

type CardPayment = {
  /** The card account's own id, to which the payment goes. */
  accountId: string;
  /** The id under which the customer holds the card, and reads its activity. */
  enrollmentId: string;
  payment: CreditCardPayment;
};

const { creditCardMakeAPayment } = haldenOnboardingApi.endpoints;

/** Makes the payments of one visit to the sheet, each of them once however often it is tried. */
export function createCardPaymentDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const pay = createPaymentDesk(store);

  return async ({ accountId, enrollmentId, payment }: CardPayment, onReplyLost: () => void) => {
    const cents = dollarsToPennies(payment.amount);
    await pay({
      // Another day or account after a lost reply must not make it a second payment.
      name: JSON.stringify(['credit card', accountId, cents]),
      amount: payment.amount,
      payee: templateTs1('creditCardPayPayee'),
      trail: { type: 'credit-card-payment', creditCardAccountId: enrollmentId, cents },
      send: (idempotencyKey) =>
        store
          .dispatch(
            creditCardMakeAPayment.initiate(
              { accountId, payment, idempotencyKey },
              { track: false },
            ),
          )
          .unwrap(),
      onReplyLost,
    });
    // The money may have come from one of the customer's pockets.
    invalidateTags(store.dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
    invalidateHaldenTags(store.dispatch, [HALDEN_FINANCIAL_DEVICES_TAG]);
  };
}
