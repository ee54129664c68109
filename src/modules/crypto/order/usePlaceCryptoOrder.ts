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
import { type Payment, RefusedPaymentError } from '@/domain/transfers/execution/createPaymentDesk';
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

/** Absent where only the books tell that there is one, and can't be read now. */
type Placed = { order?: CryptoOrder; isRecurring: boolean };

interface Options {
  onPlaced: (placed: Placed) => void;
  /** The price that was agreed to is gone. */
  onFailed: () => void;
}

/** Buys or sells at the price of a quote. */
export function usePlaceCryptoOrder({ onPlaced, onFailed }: Options) {
  const store = useAppStore();
  const tell = (words: ErrorModalPayload) =>
    store.dispatch(showErrorModal({ product: 'Crypto', ...words }));
  const placement = useOrderPlacement<Placed>({
    product: 'Crypto',
    logger,
    onPlaced,
    onFailed(words) {
      onFailed();
      if (words) tell(words);
    },
  });

  /** Tells of a recurring buy that wasn't set up: what was bought with it stays bought. */
  async function repeat(
    { accountId, symbol, dollarAmount, quoteId }: CryptoOrderReviewParams,
    plan: NonNullable<Wanted['recurring']>,
  ): Promise<boolean> {
    const order = {
      ...plan,
      pocket_id: accountId,
      target_currency: symbol,
      purchase_amount: dollarAmount,
      quote_id: quoteId,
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
      toPayment: () => toPayment(store, review),
      follow: async (reply) => ({
        order: reply ?? (await readLatestOrder(store, review)),
        isRecurring: recurring !== undefined && (await repeat(review, recurring)),
      }),
    });
  return { ...placement, place };
}

/** An order as the payment desk takes it: the quote is its key, since it is good for one order only. */
function toPayment(store: AppStore, review: CryptoOrderReviewParams): Payment<CryptoOrder> {
  const { isSell, isSellAll, symbol, accountId, quoteId, totalCost, subTotalAmount } = review;
  const asked = dollarsToPennies(isSell ? subTotalAmount : totalCost);
  return {
    name: JSON.stringify(['crypto', isSell, symbol, accountId, isSellAll ? 'all' : asked]),
    amount: totalCost,
    payee: getCurrencyName(symbol),
    trail: {
      type: 'crypto-order',
      cents: dollarsToPennies(totalCost),
      cryptoId: selectCryptoEnrollmentId(store.getState()) ?? '',
      symbol,
      isSell,
    },
    screenKey: quoteId,
    variant: quoteId,
    send: async (quote_id) => {
      const { data, error } = await store.dispatch(createOrder.initiate({ quote_id }, untracked));
      const refusal = data ? refusalOfOrder(data) : refusalOfRequest(error);
      if (refusal) throw refusal;
      if (!data) throw error;
      return data;
    },
  };
}

const refuse = (name: 'Expired' | 'NoFunds' | 'NoHolding' | 'Canceled') =>
  new RefusedPaymentError({
    headerText: templateTs1(`cryptoOrder${name}Header`),
    subheaderText: templateTs1(`cryptoOrder${name}Text`),
    product: 'Crypto',
  });

const refusalOfOrder = ({ status }: CryptoOrder) =>
  status === 'CANCELED' ? refuse('Canceled') : undefined;

function refusalOfRequest(error: unknown) {
  if (isErrorOfType(error, 422, 'QUOTE_EXPIRED')) return refuse('Expired');
  if (isErrorOfType(error, 422, 'INSUFFICIENT_FUNDS')) return refuse('NoFunds');
  return isErrorOfType(error, 422, 'INSUFFICIENT_HOLDING') ? refuse('NoHolding') : undefined;
}

/** The newest of its kind, which is the one that the books have just shown. */
async function readLatestOrder(
  { dispatch, getState }: AppStore,
  { symbol, isSell }: CryptoOrderReviewParams,
): Promise<CryptoOrder | undefined> {
  const crypto_id = selectCryptoEnrollmentId(getState()) ?? '';
  const options = { subscribe: false, forceRefetch: true };
  const { data } = await dispatch(getCryptoOrders.initiate({ crypto_id }, options));
  return data?.orders
    ?.filter(({ source, destination }) => (isSell ? source : destination).currency === symbol)
    .sort((one, other) => other.created_at.localeCompare(one.created_at))[0];
}
