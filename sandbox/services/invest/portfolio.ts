import type { InvestPerformance } from '@/domain/invest/accountPerformance';
import type {
  InvestPerformanceWindow,
  InvestPortfolioData,
  InvestPosition,
  InvestWatchlistItem,
} from '@/domain/invest/endpoints';
import type { ChartRange } from '@/domain/marketData/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { percentChange, toCents, toDollars } from '../../framework/money.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { historyOf, priceNow } from '../marketData/prices.ts';
import { logoOf } from '../points/logoOf.ts';
import { accountOf, type Holding, requireShare } from './brokerageAccount.ts';
import { availableShares, boughtToday } from './orders.ts';

/** In cents, what shares were worth yesterday, or have cost since. The oldest are sold first. */
function worthBeforeToday(customer: Customer, symbol: string, shares: number): number {
  let older = shares;
  let cost = 0;
  for (const { quantity = 0, amount = 0 } of boughtToday(customer, symbol)) {
    const kept = Math.min(older, quantity);
    older -= kept;
    if (kept > 0) cost += (toCents(amount) * kept) / quantity;
  }
  return Math.round(requireShare(symbol).yesterday * older + cost);
}

function toPosition(customer: Customer, symbol: string, { shares, paid }: Holding): InvestPosition {
  const asset = requireShare(symbol);
  const price = priceNow(asset, customer.clock.now());
  const value = Math.round(price * shares);
  const before = worthBeforeToday(customer, symbol, shares);
  return {
    symbol,
    name: asset.name,
    instrument_id: `instrument-${symbol}`,
    logo: { composite: logoOf(asset.name) },
    market_value: toDollars(value),
    market_price: toDollars(price),
    open_quantity: shares,
    available_for_trading_quantity: availableShares(customer, symbol),
    cost_basis: toDollars(paid),
    unrealized_PL: toDollars(value - paid),
    unrealized_PL_percent: percentChange(paid, value),
    unrealized_day_PL: toDollars(value - before),
    unrealized_day_PL_percent: percentChange(before, value),
  };
}

/** `symbols` names the only ones that are asked for. */
export function portfolio({ customer, query }: CustomerCall): InvestPortfolioData {
  const wanted = query.symbols?.split(',');
  return {
    positions: Object.fromEntries(
      [...accountOf(customer).holdings]
        .filter(([symbol]) => !wanted || wanted.includes(symbol))
        .map(([symbol, holding]) => toPosition(customer, symbol, holding))
        .map((position) => [position.instrument_id, position]),
    ),
  };
}

export function toWatched({ clock }: Customer, symbol: string): InvestWatchlistItem {
  const asset = requireShare(symbol);
  const price = priceNow(asset, clock.now());
  return {
    symbol,
    name: asset.name,
    logo: { composite: logoOf(asset.name) },
    percentage_change: percentChange(asset.yesterday, price),
    price_change: toDollars(price - asset.yesterday),
    market_price: toDollars(price),
  };
}

const RANGES: Record<InvestPerformanceWindow, ChartRange> = {
  ...{ DAY: '1d', WEEK: '1w', MONTH: '1m', YEAR: '1y', ALL: 'all' },
};

/** What the shares that are held now were worth over a time. */
export function performance(
  customer: Customer,
  window: InvestPerformanceWindow,
): InvestPerformance {
  const held = [...accountOf(customer).holdings];
  const histories = held.map(([symbol, { shares }]) =>
    historyOf(requireShare(symbol), customer.clock.now(), RANGES[window] ?? 'all').map(
      ({ end_date_time, close }) => ({ end_date_time, cents: toCents(close) * shares }),
    ),
  );
  const balance_history = (histories[0] ?? []).map(({ end_date_time }, index) => ({
    timestamp: end_date_time,
    balance: toDollars(
      Math.round(histories.reduce((sum, history) => sum + (history[index]?.cents ?? 0), 0)),
    ),
    inflow: 0,
    outflow: 0,
  }));
  return {
    balance_history,
    performance: {
      type: 'TAMLO',
      start_balance: balance_history[0]?.balance ?? 0,
      start_inflow: 0,
      start_outflow: 0,
    },
  };
}
