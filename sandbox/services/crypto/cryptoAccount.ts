import type {
  CryptoOrder,
  CryptoPortfolio,
  CryptoPortfolioBalancePoint,
  CryptoPortfolioCurrency,
  CryptoRecurringOrder,
} from '@/domain/crypto/endpoints';
import type { ChartRange } from '@/domain/marketData/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { percentChange, toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { type Asset, findAsset } from '../marketData/assets.ts';
import {
  amountOf,
  boughtLongAgo,
  type Holding,
  paidFor,
  worthAt,
  worthOver,
} from '../marketData/holdings.ts';
import { priceAt, priceYesterday } from '../marketData/prices.ts';
import { pastOrdersOf } from './pastOrders.ts';

const HOLDERS = ['everything', 'trades crypto'];

export const accountOf = perCustomer((customer) => ({
  /** By the symbols of the coins. */
  holdings: new Map<string, Holding>(
    HOLDERS.includes(customer.situation)
      ? [
          ['BTC', boughtLongAgo(customer.clock.now(), 0.0145, 98_000)],
          ['ETH', boughtLongAgo(customer.clock.now(), 0.12, 45_000)],
        ]
      : [],
  ),
  /** The latest first. */
  orders: pastOrdersOf(customer) as CryptoOrder[],
  recurring: [] as CryptoRecurringOrder[],
  quoteLifeMs: 30_000,
}));

/** For tests and developers. */
export type CryptoChange = { quoteLifeMs?: number };

export const changeCrypto = (customer: Customer, change: CryptoChange) => {
  Object.assign(accountOf(customer), change);
};

export function requireCoin(symbol: string): Asset {
  const coin = findAsset(symbol);
  if (coin?.type !== 'cryptocurrencies') throw notFound('COIN_NOT_FOUND');
  return coin;
}

const toCurrency =
  (now: number) =>
  ([symbol, holding]: [string, Holding]) => {
    const coin = requireCoin(symbol);
    const paid = paidFor(holding);
    const value = worthAt(holding, priceAt(coin, now), now);
    const yesterday = worthAt(holding, priceYesterday(coin, now), now - DAY_IN_MS);
    return {
      cryptocurrency_type: symbol,
      cryptocurrency_amount: amountOf(holding),
      usd_value: toDollars(value),
      total_change_amount_usd: toDollars(value - paid),
      total_change_percent: percentChange(paid, value),
      period_change_amount_usd: toDollars(value - yesterday),
      period_change_percent: percentChange(yesterday, value),
      average_price: toDollars(paid) / amountOf(holding),
    } satisfies CryptoPortfolioCurrency;
  };

export function portfolioOf(customer: Customer, period?: string): CryptoPortfolio {
  const now = customer.clock.now();
  const currency_data = [...accountOf(customer).holdings].map(toCurrency(now));
  const value = currency_data.reduce((sum, { usd_value }) => sum + toCents(usd_value), 0);
  return {
    usd_value: toDollars(value),
    currency_data,
    historical_balances: period ? historyOfHoldings(customer, period as ChartRange) : [],
  };
}

function historyOfHoldings(customer: Customer, range: ChartRange): CryptoPortfolioBalancePoint[] {
  const now = customer.clock.now();
  const held = [...accountOf(customer).holdings].map(([symbol, holding]) => {
    const asset = requireCoin(symbol);
    return { asset, holding, price: priceAt(asset, now) };
  });
  const points = worthOver(held, now, range);
  const from = points[0]?.cents ?? 0;
  return points.map(({ time, cents }) => ({
    as_of_ts: new Date(time).toISOString(),
    usd_value: toDollars(cents),
    usd_change: toDollars(cents - from),
    percent_change: from === 0 ? 0 : percentChange(from, cents),
  }));
}
