import { dollarsToPennies, penniesToDollars } from '@/core/format/currency';
import type { CryptoOrderEstimateRequest, CryptoQuote } from './endpoints';

type OrderSize = {
  /** Dollars; 0 while it is still to be typed. */
  amount: number;
  /** In coins, where the customer sells all they have. It then counts in place of the amount. */
  quantity?: number;
};

/** An order that the customer is still putting together. */
export type CryptoPendingOrder = OrderSize & {
  symbol: string;
  isSell: boolean;
  /** What pays for a buy, a pocket or a saved debit card; the pocket that a sell goes to. */
  accountId?: string;
  /** The customer came to set up a recurring buy. */
  isRecurring?: boolean;
  /** The customer came for a promotion, and hasn't seen a coin's page. */
  isPromoFlow: boolean;
};

/** What the review of an order shows, taken from its quote. Amounts are dollars unless said. */
export type CryptoOrderReviewParams = {
  /** The order's pocket: it pays for a buy, also where a card fills it first, and receives a sell. */
  accountId: string;
  dollarAmount: number;
  subTotalAmount: number;
  exchangeRate: number;
  /** In the currency of the side; 0 where the quote has none. */
  sourceAmount: number;
  destinationAmount: number;
  fee: number;
  isSell: boolean;
  /** What the customer has chosen, for which each new price is asked, whatever the last one came to. */
  asked: OrderSize;
  quoteId: string;
  symbol: string;
  totalCost: number;
  expiresAt: string;
  /** The device id of the debit card that pays for a buy. */
  debitCardFundingId?: string;
  recurringWindow: string;
  /** The customer came to set up a recurring buy. */
  fromRecurringBuysSettings?: boolean;
};

/** What of the review a new quote replaces. */
export const toReviewParams = (quote: CryptoQuote, isSell: boolean) => ({
  accountId: isSell ? quote.destination.destination_id : quote.source.source_id,
  symbol: isSell ? quote.source.currency : quote.destination.currency,
  dollarAmount: quote.total_amount,
  totalCost: quote.total_amount,
  subTotalAmount: quote.subtotal_amount,
  exchangeRate: quote.exchange_rate_usd,
  sourceAmount: quote.source.amount ?? 0,
  destinationAmount: quote.destination.amount ?? 0,
  fee: quote.total_fees,
  quoteId: quote.quote_id,
  expiresAt: quote.expires_at,
  recurringWindow: quote.recurring_window,
});

type Sides = Pick<CryptoPendingOrder, 'symbol' | 'isSell' | 'amount' | 'quantity'> & {
  pocketId: string;
  /** Of the customer's crypto account. */
  cryptoId: string;
};

export function toEstimateRequest(order: Sides): CryptoOrderEstimateRequest {
  const { symbol, isSell, amount, quantity, pocketId, cryptoId } = order;
  const dollars = { currency: 'USD', type: 'POCKET' } as const;
  const coins = { currency: symbol, type: 'CRYPTOCURRENCY' } as const;
  return {
    ...(quantity === undefined
      ? { amount, currency: 'USD' }
      : { amount: quantity, currency: symbol }),
    source: isSell ? { ...coins, source_id: cryptoId } : { ...dollars, source_id: pocketId },
    destination: isSell
      ? { ...dollars, destination_id: pocketId }
      : { ...coins, destination_id: cryptoId },
  };
}

/** The same order at the price of now. */
export const toRenewalRequest = (review: CryptoOrderReviewParams): CryptoOrderEstimateRequest =>
  toEstimateRequest({
    symbol: review.symbol,
    isSell: review.isSell,
    ...review.asked,
    // Here the back end knows the customer's crypto account by the pocket.
    pocketId: review.accountId,
    cryptoId: review.accountId,
  });

/** The buy that a card can pay whose bank allows less. A fee may come on top of what is asked for. */
export const fitInto = (
  allowed: number,
  { asked, totalCost }: Pick<CryptoOrderReviewParams, 'asked' | 'totalCost'>,
): OrderSize => {
  const onTop = dollarsToPennies(totalCost) - dollarsToPennies(asked.amount);
  return { amount: penniesToDollars(dollarsToPennies(allowed) - onTop) };
};
