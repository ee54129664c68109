import type { InvestPerformance } from '@/domain/invest/accountPerformance';
import type {
  InvestPerformanceWindow,
  InvestPortfolioData,
  InvestPosition,
  InvestWatchlistItem,
} from '@/domain/invest/endpoints';
import type { ChartRange } from '@/domain/marketData/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { percentChange, toDollars } from '../../framework/money.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { amountOf, type Holding, paidFor, worthAt, worthOver } from '../marketData/holdings.ts';
import { priceNow, priceYesterday } from '../marketData/prices.ts';
import { logoOf } from '../points/logoOf.ts';
import { accountOf, requireShare } from './brokerageAccount.ts';
import { availableShares } from './orders.ts';

function toPosition(customer: Customer, symbol: string, holding: Holding): InvestPosition {
  const asset = requireShare(symbol);
  const now = customer.clock.now();
  const price = priceNow(asset, now);
  const paid = paidFor(holding);
  const value = worthAt(holding, price, now);
  const before = worthAt(holding, priceYesterday(asset, now), now - DAY_IN_MS);
  return {
    symbol,
    name: asset.name,
    instrument_id: `instrument-${symbol}`,
    logo: { composite: logoOf(asset.name) },
    market_value: toDollars(value),
    market_price: toDollars(price),
    open_quantity: amountOf(holding),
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
  const yesterday = priceYesterday(asset, clock.now());
  return {
    symbol,
    name: asset.name,
    logo: { composite: logoOf(asset.name) },
    percentage_change: percentChange(yesterday, price),
    price_change: toDollars(price - yesterday),
    market_price: toDollars(price),
  };
}

const RANGES: Record<InvestPerformanceWindow, ChartRange> = {
  DAY: '1d',
  WEEK: '1w',
  MONTH: '1m',
  YEAR: '1y',
  ALL: 'all',
};

/** What the shares that are held now were worth over a time. */
export function performance(
  customer: Customer,
  window: InvestPerformanceWindow,
): InvestPerformance {
  const now = customer.clock.now();
  const held = [...accountOf(customer).holdings].map(([symbol, holding]) => {
    const asset = requireShare(symbol);
    return { asset, holding, price: priceNow(asset, now) };
  });
  const balance_history = worthOver(held, now, RANGES[window] ?? 'all').map(({ time, cents }) => ({
    timestamp: new Date(time).toISOString(),
    balance: toDollars(cents),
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
