import type { HistoricalPrice } from './endpoints';

/** What a line chart draws. */
export type ChartPoint = { date: Date; value: number };

export const toChartPoint = ({ end_date_time, close }: HistoricalPrice): ChartPoint => ({
  date: new Date(end_date_time),
  value: close,
});

/** By how many percent a value changed, with two decimals. What was worth nothing has no percentage. */
export const percentBetween = (base: number, value: number): number =>
  base === 0 ? 0 : Number((((value - base) / base) * 100).toFixed(2));

/** The change since the first point of a chart. */
export function calculateAssetPerformanceUpToPoint(
  points: readonly ChartPoint[] | undefined,
  value: number | undefined,
): number | undefined {
  const [first] = points ?? [];
  return first && value !== undefined ? percentBetween(first.value, value) : undefined;
}

/** A change that isn't known is no gain. */
export const getPerformanceColor = (change?: number) =>
  change !== undefined && change >= 0 ? 'accentG' : 'accentE';

/** A sorted copy in which equals keep their places; what is missing counts as nothing. */
export const largestFirst = <Item>(
  items: readonly Item[],
  amountOf: (item: Item) => number | undefined,
): Item[] => [...items].sort((one, other) => (amountOf(other) ?? 0) - (amountOf(one) ?? 0));
