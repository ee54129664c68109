import { randomUUID } from 'node:crypto';
import type { CryptoOrderEstimateRequest, CryptoQuote } from '@/domain/crypto/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { requireAmount, requireOwnPocket } from '../banking/pockets/pockets.ts';
import { amountOf, toUnits } from '../marketData/holdings.ts';
import { priceNow } from '../marketData/prices.ts';
import { accountOf, requireCoin } from './cryptoAccount.ts';

export type Quote = {
  reply: CryptoQuote;
  isBuy: boolean;
  symbol: string;
  pocketId: string;
  coins: number;
  /** With the fee: what leaves the pocket, or reaches it. */
  totalCents: number;
  /** Of the amount that was asked for: they decide how the order ends. */
  askedCents: number;
};

const FEE_PERCENTAGE = 1;
const MIN_CENTS = 100;

const quotesOf = perCustomer(() => new Map<string, Quote>());

export function requireQuote(customer: Customer, quoteId: string): Quote {
  const quote = quotesOf(customer).get(quoteId);
  if (!quote) throw notFound('QUOTE_NOT_FOUND');
  return quote;
}

export const isExpired = ({ clock }: Customer, { reply }: Quote) =>
  Date.parse(reply.expires_at) <= clock.now();

/** The fee is part of what a buy costs, and is kept back from what a sell brings. */
export function quoteOrder(customer: Customer, request: CryptoOrderEstimateRequest): CryptoQuote {
  const { amount, currency, source, destination } = request;
  if (!customer.enrollments.peek().vantu_crypto) throw typeError(403, 'NO_CRYPTO_ACCOUNT');
  const isBuy = source.type === 'POCKET';
  const symbol = isBuy ? destination.currency : source.currency;
  const pocketId = isBuy ? source.source_id : destination.destination_id;
  requireOwnPocket(customer, pocketId);
  const price = priceNow(requireCoin(symbol), customer.clock.now());

  const isInCoins = currency === symbol;
  const cents = isInCoins ? Math.round(amount * price) : requireAmount(amount);
  const fee = Math.round((cents * FEE_PERCENTAGE) / 100);
  const coins = isInCoins ? toUnits(amount) : toUnits((isBuy ? cents - fee : cents) / price);
  const owned = amountOf(accountOf(customer).holdings.get(symbol));
  if (!isBuy && (coins === 0 || coins > owned)) throw typeError(422, 'INSUFFICIENT_HOLDING');
  // Whoever sells all gets rid of the last cents too.
  if (cents < MIN_CENTS && coins !== owned) throw typeError(422, 'MINIMUM_NOT_MET');

  const totalCents = isBuy ? cents : cents - fee;
  const reply: CryptoQuote = {
    quote_id: randomUUID(),
    total_amount: toDollars(totalCents),
    subtotal_amount: toDollars(isBuy ? cents - fee : cents),
    exchange_rate_usd: toDollars(price),
    total_fees: toDollars(fee),
    expires_at: new Date(customer.clock.now() + accountOf(customer).quoteLifeMs).toISOString(),
    recurring_window: '9 AM and 11 AM Central Time',
    source: { ...source, amount: isBuy ? toDollars(totalCents) : coins },
    destination: { ...destination, amount: isBuy ? coins : toDollars(totalCents) },
  };
  const askedCents = isInCoins ? 0 : toCents(amount);
  const quote = { reply, isBuy, symbol, pocketId, coins, totalCents, askedCents };
  quotesOf(customer).set(reply.quote_id, quote);
  return reply;
}
