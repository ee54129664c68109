import type { InvestPortfolioData, InvestPosition } from '@/domain/invest/endpoints';
import { percentChange, toDollars } from '../../framework/money.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { type Asset, assets } from '../marketData/assets.ts';

/** By symbol: how many shares, and the cents that were paid for them. */
const HOLDINGS: Record<string, { shares: number; paid: number }> = {
  HRBR: { shares: 12, paid: 46_800 },
  GRV: { shares: 4.5, paid: 40_250 },
};

function toPosition({ symbol, name, yesterday, now }: Asset): InvestPosition[] {
  const holding = HOLDINGS[symbol];
  if (!holding) return [];
  const { shares, paid } = holding;
  const value = Math.round(now * shares);
  const before = Math.round(yesterday * shares);
  return [
    {
      symbol,
      name,
      instrument_id: `instrument-${symbol}`,
      market_value: toDollars(value),
      market_price: toDollars(now),
      open_quantity: shares,
      available_for_trading_quantity: shares,
      cost_basis: toDollars(paid),
      unrealized_PL: toDollars(value - paid),
      unrealized_PL_percent: percentChange(paid, value),
      unrealized_day_PL: toDollars(value - before),
      unrealized_day_PL_percent: percentChange(before, value),
    },
  ];
}

/** `symbols` names the only ones that are asked for. */
export function portfolio({ query }: CustomerCall): InvestPortfolioData {
  const wanted = query.symbols?.split(',');
  const held = assets.flatMap(toPosition);
  return {
    positions: Object.fromEntries(
      held
        .filter(({ symbol }) => !wanted || wanted.includes(symbol))
        .map((position) => [position.instrument_id, position]),
    ),
  };
}
