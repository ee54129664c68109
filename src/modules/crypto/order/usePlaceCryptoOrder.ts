import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { isReplyLost } from '@/core/api/lostReply';
import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { dollarsToPennies, toCurrencyFormat } from '@/core/format/currency';
import { useLoader } from '@/core/loader/useLoader';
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
  createPaymentDesk,
  type Payment,
  RefusedPaymentError,
} from '@/domain/transfers/execution/createPaymentDesk';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { isDebitAFTPartialAuthError } from '@/domain/transfers/execution/transferErrors';
import { useOrderFunding } from '@/domain/transfers/progress/useOrderFunding';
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

type Stage = 'open' | 'sending' | 'checking' | 'placed';

/** Buys or sells at the price of a quote: once, whatever becomes of the connection, and says how it ended. */
export function usePlaceCryptoOrder({ onPlaced, onFailed }: Options) {
  const store = useAppStore();
  const [desk] = useState(() => createPaymentDesk(store));
  const funding = useOrderFunding('CRYPTOCURRENCY');
  const [stage, setStage] = useState<Stage>('open');
  const [placed, setPlaced] = useState<Placed & { name: string }>();
  // Known at once, where a second press comes before the screen is drawn anew.
  const isUnderWay = useRef(false);
  const isBusy = stage === 'sending' || stage === 'checking';
  const isFocused = useIsFocused();
  useLoader({
    // The card's bank may have something to ask on a page of its own.
    isLoading: isBusy && isFocused,
    loadingText: {
      title: templateTs1(stage === 'checking' ? 'paymentCheckingText' : 'paymentSendingText', {
        name: templateTs1('orderName'),
      }),
    },
  });
  usePreventRemove(isBusy, () => {});

  const finish = useEffectEvent(({ name, ...result }: NonNullable<typeof placed>) => {
    onPlaced(result);
    // Whoever closed the app before this hears of the order when they come back.
    void desk.settle(name, { isMade: true });
    void funding.settle();
  });
  // The review can't be left before it has been drawn as no longer busy.
  useEffect(() => {
    if (placed) finish(placed);
  }, [placed]);

  const tell = (words: ErrorModalPayload) =>
    store.dispatch(showErrorModal({ product: 'Crypto', ...words }));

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

  async function place({ review, card, recurring }: Wanted) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setStage('sending');
    try {
      if (card) await funding.fund(card, review.totalCost);
      const payment = toPayment(store, review);
      const { reply } = await desk.pay(payment, () => setStage('checking'));
      const order = reply ?? (await readLatestOrder(store, review));
      const isRecurring = recurring !== undefined && (await repeat(review, recurring));
      setStage('placed');
      setPlaced({ order, isRecurring, name: payment.name });
    } catch (error) {
      logger.error('Error placing crypto order', { error });
      setStage('open');
      isUnderWay.current = false;
      onFailed();
      // The customer is asked whether the part will do.
      if (isDebitAFTPartialAuthError(error)) return;
      const paid = funding.getFunded();
      if (paid === undefined || isReplyLost(error)) return void tell(explain(error));
      tell({
        headerText: templateTs1('cryptoOrderCardPaidHeader'),
        subheaderText: templateTs1('cryptoOrderCardPaidText', { amount: toCurrencyFormat(paid) }),
      });
      await funding.settle();
    }
  }
  return { place, isBusy, funding };
}

const explain = (error: unknown) =>
  explainTransferError(error, {
    name: 'orderName',
    product: 'Crypto',
    refusals: { DEBIT_FUNDING_ISSUER_DECLINE: 'debitAFTTransferErrorSubHeader' },
  });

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
