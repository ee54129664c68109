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
import { historyOf } from '../marketData/prices.ts';
import { pastOrdersOf } from './pastOrders.ts';

/** In coins, and the cents that were paid for them. */
type Amount = { amount: number; paid: number };
/** `bought` has what was bought here, the latest first. */
export type Holding = Amount & { bought?: (Amount & { at: number })[] };

const HOLDERS = ['everything', 'trades crypto'];

export const accountOf = perCustomer((customer) => ({
  /** By the symbols of the coins. */
  holdings: new Map<string, Holding>(
    HOLDERS.includes(customer.situation)
      ? [
          ['BTC', { amount: 0.0145, paid: 98_000 }],
          ['ETH', { amount: 0.12, paid: 45_000 }],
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

/** Coins are counted to the eighth decimal. */
export const toCoins = (amount: number) => Math.round(amount * 1e8) / 1e8;

const worth = ({ amount }: Holding, price: number) => Math.round(amount * price);

/** What is held now, at the price of another time. What was bought since has only cost money by then. */
function worthAt({ amount, bought = [] }: Holding, price: number, time: number): number {
  let older = amount;
  let cost = 0;
  for (const lot of bought.filter(({ at }) => at > time)) {
    // The oldest coins are sold first.
    const kept = Math.min(older, lot.amount);
    older -= kept;
    cost += (lot.paid * kept) / lot.amount;
  }
  return Math.round(older * price + cost);
}

const toCurrency =
  (now: number) =>
  ([symbol, holding]: [string, Holding]) => {
    const coin = requireCoin(symbol);
    const { amount, paid } = holding;
    const value = worth(holding, coin.now);
    const yesterday = worthAt(holding, coin.yesterday, now - DAY_IN_MS);
    return {
      cryptocurrency_type: symbol,
      cryptocurrency_amount: amount,
      usd_value: toDollars(value),
      total_change_amount_usd: toDollars(value - paid),
      total_change_percent: percentChange(paid, value),
      period_change_amount_usd: toDollars(value - yesterday),
      period_change_percent: percentChange(yesterday, value),
      average_price: toDollars(paid) / amount,
    } satisfies CryptoPortfolioCurrency;
  };

export function portfolioOf(customer: Customer, period?: string): CryptoPortfolio {
  const held = [...accountOf(customer).holdings];
  const value = held.reduce(
    (sum, [symbol, holding]) => sum + worth(holding, requireCoin(symbol).now),
    0,
  );
  return {
    usd_value: toDollars(value),
    currency_data: held.map(toCurrency(customer.clock.now())),
    historical_balances: period ? historyOfHoldings(customer, held, period as ChartRange) : [],
  };
}

/**
 * What the coins that are held now were worth over a range, as far as the account goes back. Money that was
 * paid in is no gain: before the first day there is only what the coins have cost.
 */
function historyOfHoldings(
  customer: Customer,
  held: [string, Holding][],
  range: ChartRange,
): CryptoPortfolioBalancePoint[] {
  const now = customer.clock.now();
  const opened = Math.min(
    now - DAY_IN_MS,
    ...accountOf(customer).orders.map(({ created_at }) => Date.parse(created_at)),
  );
  const histories = held.map(([symbol, holding]) =>
    historyOf(requireCoin(symbol), now, range).map(
      ({ end_date_time, close }, index, { length }) => ({
        as_of_ts: end_date_time,
        // The last price is that of now.
        cents: worthAt(
          holding,
          toCents(close),
          index === length - 1 ? now : Date.parse(end_date_time),
        ),
      }),
    ),
  );
  const totals = (histories[0] ?? []).map(({ as_of_ts }, index) => ({
    as_of_ts,
    cents: histories.reduce((sum, history) => sum + (history[index]?.cents ?? 0), 0),
  }));
  const known = totals.filter(({ as_of_ts }) => Date.parse(as_of_ts) >= opened);
  const paid = held.reduce((sum, [, holding]) => sum + holding.paid, 0);
  const from = known.length < totals.length ? paid : (totals[0]?.cents ?? 0);
  return known.map(({ as_of_ts, cents }) => ({
    as_of_ts,
    usd_value: toDollars(cents),
    usd_change: toDollars(cents - from),
    percent_change: from === 0 ? 0 : percentChange(from, cents),
  }));
}

/** Changes what is held of a coin, by coins and by the cents that were paid or got for them. */
export function move(customer: Customer, symbol: string, coins: number, cents: number) {
  const { holdings } = accountOf(customer);
  const before: Holding = holdings.get(symbol) ?? { amount: 0, paid: 0 };
  const amount = toCoins(before.amount + coins);
  // Coins that are sold take along their share of what all have cost.
  const paid = coins > 0 ? before.paid + cents : (before.paid * amount) / before.amount;
  const lots = coins > 0 ? [{ at: customer.clock.now(), amount: coins, paid: cents }] : [];
  const bought = [...lots, ...(before.bought ?? [])];
  if (amount > 0) holdings.set(symbol, { amount, paid: Math.round(paid), bought });
  else holdings.delete(symbol);
}
