import { useRef } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { isReplyLost } from '@/core/api/lostReply';
import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppStore } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoOrder, NewCryptoRecurringOrder } from '@/domain/crypto/endpoints';
import type { CryptoOrderReviewParams } from '@/domain/crypto/orderReview';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  orderRefusal,
  type Payment,
  RefusedPaymentError,
} from '@/domain/transfers/execution/createPaymentDesk';
import { useOrderPlacement } from '@/domain/transfers/progress/useOrderPlacement';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CryptoOrderReview', teamTag: 'HODL' });

const { createOrder, createCryptoRecurringOrder, getCryptoOrders } = cryptoOrdersApi.endpoints;
const untracked = { track: false };

type Wanted = {
  review: CryptoOrderReviewParams;
  /** Pays first, where the customer buys with a debit card. */
  card?: TransferAccount;
  /** How the buy goes on, where it repeats. */
  recurring?: Pick<NewCryptoRecurringOrder, 'frequency' | 'start_date'>;
};

/** Absent where only the books have told that there is one, and can't be read now. */
type Placed = { order?: Partial<CryptoOrder>; isRecurring: boolean };

interface Options {
  onPlaced: (placed: Placed) => void;
  /** The price that was agreed to is gone. */
  onFailed: () => void;
}

/** Buys or sells at the price of a quote. */
export function usePlaceCryptoOrder({ onPlaced, onFailed }: Options) {
  const store = useAppStore();
  // An earlier try, if its reply got lost, was made at the price of then.
  const lastQuoteId = useRef('');
  const tell = (words: ErrorModalPayload) =>
    store.dispatch(showErrorModal({ product: 'Crypto', ...words }));
  const placement = useOrderPlacement<Placed>({
    product: 'Crypto',
    logger,
    saleRefusalHeader: 'cryptoUnsoldHeader',
    onPlaced,
    onFailed(words) {
      onFailed();
      if (words) tell(words);
    },
  });

  /** Tells of a recurring buy that wasn't set up: what was bought with it stays bought. */
  async function repeat(
    { accountId, symbol, asked }: CryptoOrderReviewParams,
    plan: NonNullable<Wanted['recurring']>,
  ): Promise<boolean> {
    const order = {
      ...plan,
      pocket_id: accountId,
      target_currency: symbol,
      purchase_amount: asked.amount,
    };
    const { error } = await store.dispatch(createCryptoRecurringOrder.initiate(order, untracked));
    if (!error) return true;
    logger.error('Error creating a recurring buy', { error });
    const text = isReplyLost(error)
      ? 'cryptoRecurringBuyUnknownText'
      : 'cryptoRecurringBuyFailedText';
    tell({
      headerText: templateTs1('cryptoRecurringBuyFailedHeader'),
      subheaderText: templateTs1(text, { name: getCurrencyName(symbol) }),
    });
    return false;
  }

  const place = ({ review, card, recurring }: Wanted) =>
    placement.place({
      card,
      amount: review.totalCost,
      toPayment: () =>
        toPayment(store, review, {
          isRepeated: recurring !== undefined,
          onSend(quoteId) {
            lastQuoteId.current = quoteId;
          },
        }),
      async follow(reply) {
        // The list always tells how an order stands, the reply to it may not.
        const order = reply?.status ? reply : await findOrder(store, lastQuoteId.current);
        if (order?.status === 'CANCELED') throw orderRefusal('canceled');
        return { order, isRecurring: recurring !== undefined && (await repeat(review, recurring)) };
      },
    });
  return { ...placement, place };
}

/** An order as the payment desk takes it. It is listed by its quote, which may be good for more than one. */
function toPayment(
  store: AppStore,
  review: CryptoOrderReviewParams,
  { isRepeated, onSend }: { isRepeated: boolean; onSend: (quoteId: string) => void },
): Payment<Partial<CryptoOrder> | undefined> {
  const { isSell, asked, symbol, accountId, quoteId, totalCost } = review;
  const size = asked.quantity === undefined ? dollarsToPennies(asked.amount) : 'all';
  return {
    name: JSON.stringify(['crypto', isSell, symbol, accountId, size]),
    amount: totalCost,
    payee: getCurrencyName(symbol),
    trail: {
      type: 'crypto-order',
      cents: dollarsToPennies(totalCost),
      cryptoId: selectCryptoEnrollmentId(store.getState()) ?? '',
      symbol,
      isSell,
      isRepeated,
    },
    check: 'as often as asked',
    hasNoKey: true,
    listedAs: quoteId,
    send: async () => {
      onSend(quoteId);
      const order = createOrder.initiate({ quote_id: quoteId }, untracked);
      const { data, error } = await store.dispatch(order);
      if (error) throw refusalOfRequest(error) ?? error;
      if (data?.status === 'CANCELED') throw orderRefusal('canceled');
      return data;
    },
  };
}

const refuse = (name: 'Expired' | 'NoFunds' | 'NoHolding') =>
  new RefusedPaymentError({
    headerText: templateTs1(`cryptoOrder${name}Header`),
    subheaderText: templateTs1(`cryptoOrder${name}Text`),
    product: 'Crypto',
  });

function refusalOfRequest(error: unknown) {
  if (isErrorOfType(error, 422, 'QUOTE_EXPIRED')) return refuse('Expired');
  if (isErrorOfType(error, 422, 'INSUFFICIENT_FUNDS')) return refuse('NoFunds');
  return isErrorOfType(error, 422, 'INSUFFICIENT_HOLDING') ? refuse('NoHolding') : undefined;
}

/** As the books have just shown it. */
async function findOrder(
  { dispatch, getState }: AppStore,
  quoteId: string,
): Promise<CryptoOrder | undefined> {
  const crypto_id = selectCryptoEnrollmentId(getState()) ?? '';
  const options = { subscribe: false, forceRefetch: true };
  const { data } = await dispatch(getCryptoOrders.initiate({ crypto_id }, options));
  return data?.orders?.find(({ quote_id }) => quote_id === quoteId);
}
