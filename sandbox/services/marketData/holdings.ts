import type { ChartRange } from '@/domain/marketData/endpoints';
import { toCents } from '../../framework/money.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import type { Asset } from './assets.ts';
import { historyOf, rangeSince } from './prices.ts';

/** Coins or shares that were bought at once, and the cents that they cost. */
type Lot = { at: number; amount: number; paid: number };

/** What is left of what a customer has bought of one asset, the latest first. */
export type Holding = readonly Lot[];

/** Coins and shares are counted to the eighth decimal. */
export const toUnits = (amount: number) => Math.round(amount * 1e8) / 1e8;

export const amountOf = (holding: Holding = []) =>
  toUnits(holding.reduce((sum, { amount }) => sum + amount, 0));

/** In cents. */
export const paidFor = (holding: Holding) =>
  Math.round(holding.reduce((sum, { paid }) => sum + paid, 0));

/** The oldest are sold first. */
function keepLatest(holding: Holding, amount: number): Holding {
  let left = amount;
  return holding.flatMap((lot) => {
    const kept = Math.min(left, lot.amount);
    left = toUnits(left - kept);
    return kept > 0 ? [{ ...lot, amount: kept, paid: (lot.paid * kept) / lot.amount }] : [];
  });
}

/** Changes what is held of an asset by what was bought, or by what was sold, which is less than nothing. */
export function trade(holdings: Map<string, Holding>, symbol: string, { amount, ...lot }: Lot) {
  const before = holdings.get(symbol) ?? [];
  const after =
    amount > 0
      ? [{ amount, ...lot }, ...before]
      : keepLatest(before, toUnits(amountOf(before) + amount));
  if (after.length > 0) holdings.set(symbol, after);
  else holdings.delete(symbol);
}

/** In cents, by the price of a time. What was bought later had only cost money by then. */
export const worthAt = (holding: Holding, price: number, time: number): number =>
  Math.round(
    holding.reduce((sum, { at, amount, paid }) => sum + (at > time ? paid : amount * price), 0),
  );

/** Of those whose past was made up: long enough for each range of a chart to show something else. */
export const boughtLongAgo = (now: number, amount: number, paid: number): Holding => [
  { at: now - 400 * DAY_IN_MS, amount, paid },
];

type Held = { asset: Asset; holding: Holding; price: number };

/**
 * In cents, what is held now was worth over a range. One that goes further back than the first purchase begins
 * with it, and with what was paid: nobody gains by paying in.
 */
export function worthOver(held: Held[], now: number, range: ChartRange) {
  if (held.length === 0) return [];
  const first = Math.min(...held.flatMap(({ holding }) => holding.map(({ at }) => at)));
  const total = (worth: (one: Held, place: number) => number) =>
    held.reduce((sum, one, place) => sum + worth(one, place), 0);
  const histories = held.map(({ asset }) => historyOf(asset, now, rangeSince(first, now, range)));
  const times = (histories[0] ?? []).map(({ end_date_time }) => Date.parse(end_date_time));
  const points = times.map((time, index) => ({
    time,
    cents: total(({ holding }, place) =>
      worthAt(holding, toCents(histories[place]?.[index]?.close ?? 0), time),
    ),
  }));
  const isYoung = (times[0] ?? 0) <= first;
  return [
    ...(isYoung ? [{ time: first, cents: total(({ holding }) => paidFor(holding)) }] : []),
    ...points.filter(({ time }) => time > first).slice(0, -1),
    { time: now, cents: total(({ holding, price }) => worthAt(holding, price, now)) },
  ];
}
