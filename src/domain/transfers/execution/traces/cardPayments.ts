import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_FINANCIAL_DEVICES_TAG,
} from '@/core/api/constants/haldenConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import type { PaymentKind } from './PaymentKind';

/** Payments to the credit card: they may come from any bank, so the card's own activity tells. */
export const inCardActivity: PaymentKind<{ creditCardAccountId: string }> = {
  toldAt: 'credit card',
  canBeCanceled: true,
  touches: [
    HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
    HALDEN_FINANCIAL_DEVICES_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ],
  async read({ dispatch }, { creditCardAccountId, cents }, options) {
    const { initiate } = haldenOnboardingApi.endpoints.getCreditCardTransactions;
    const request = initiate({ account_id: creditCardAccountId }, options);
    const { transactions } = await dispatch(request).unwrap();
    return transactions
      .filter(
        ({ type, status, amount }) =>
          type === 'PAYMENT' && status !== 'FAILED' && dollarsToPennies(Math.abs(amount)) === cents,
      )
      .map(({ transaction_id, transaction_date = '' }) => {
        const time = transaction_date.includes('T') ? Date.parse(transaction_date) : 0;
        // A scheduled one bears the day on which it will be made, and not when the customer asked for it.
        return { id: transaction_id, madeAt: time % DAY_IN_MS ? time : undefined };
      });
  },
};
