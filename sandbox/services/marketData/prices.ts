import type { ChartRange, HistoricalPrice } from '@/domain/marketData/endpoints';
import { toDollars } from '../../framework/money.ts';
import type { Asset } from './assets.ts';

const QUARTER = 15 * 60_000;
const HOUR = 4 * QUARTER;
const DAY = 24 * HOUR;
const YEAR = 365 * DAY;

/** How long each range is, and how far apart its points are. The shortest comes first. */
const SPANS: Record<ChartRange, { span: number; step: number }> = {
  '1d': { span: DAY, step: QUARTER },
  '1w': { span: 7 * DAY, step: 2 * HOUR },
  '1m': { span: 30 * DAY, step: 8 * HOUR },
  '1y': { span: YEAR, step: 3 * DAY },
  all: { span: 5 * YEAR, step: 14 * DAY },
};

/** Of its own for each asset, so that no two move alike. */
const seedOf = ({ symbol }: Asset) =>
  [...symbol].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 997, 7);

/** Between -1 and 1, the same for the same moment. */
const sway = (asset: Asset, time: number, period: number) =>
  Math.sin((time / period) * 2 * Math.PI + seedOf(asset));

/** Between -1 and 1, without any order to be seen in it. */
function chance(asset: Asset, time: number) {
  const scattered = Math.sin((time / QUARTER) * 12.9898 + seedOf(asset)) * 43_758.5453;
  return 2 * (scattered - Math.floor(scattered)) - 1;
}

const toQuarter = (time: number) => Math.floor(time / QUARTER) * QUARTER;

/** When the assets cost what the catalogue says, and a day before it what it says of yesterday. */
const START = toQuarter(Date.now());
/** Prices stand still for so long: what customers hold is worth the same from one look to the next. */
const CALM = 4 * HOUR;

/**
 * In cents, for a quarter of an hour. What an asset has cost at a time stays so, as customers have paid it. The
 * further from the start, the further the price strays; it rises over the years.
 */
export function priceAt(asset: Asset, moment: number): number {
  const time = toQuarter(moment);
  const distance = Math.max(START - time, time - START - CALM, 0);
  const day = Math.min(1, distance / DAY);
  const base = asset.now + (asset.yesterday - asset.now) * day;
  const years = (Math.sign(time - START) * Math.max(0, distance - DAY)) / YEAR;
  const growth = (1 + asset.unrest / 2) ** years;
  const reach = asset.unrest * Math.min(1, Math.sqrt(distance / YEAR));
  const waves =
    0.5 * sway(asset, time, YEAR * 0.7) +
    0.35 * sway(asset, time, 83 * DAY) +
    0.15 * sway(asset, time, 19 * DAY);
  const jolts = sway(asset, time, 7 * HOUR) + chance(asset, time);
  // The catalogue's prices are met exactly.
  const meets = distance < DAY ? Math.sin(Math.PI * day) : Math.min(1, (distance - DAY) / DAY);
  const strays = reach * waves + Math.min(reach, asset.unrest / 12) * 0.3 * jolts;
  return Math.max(1, Math.round(base * growth * (1 + strays * meets)));
}

/** In cents, and a little different every few seconds. */
export const priceNow = (asset: Asset, now: number): number =>
  Math.round(priceAt(asset, now) * (1 + asset.unrest * 0.002 * sway(asset, now, 47_000)));

export const priceYesterday = (asset: Asset, now: number): number => priceAt(asset, now - DAY);

/** A range, or a shorter one that reaches back to a time as well. */
export const rangeSince = (first: number, now: number, range: ChartRange): ChartRange =>
  (Object.keys(SPANS) as ChartRange[]).find(
    (shorter) => shorter === range || now - SPANS[shorter].span <= first,
  ) ?? range;

/** The closes of a range, which stay as they are for a quarter of an hour. */
export function historyOf(asset: Asset, now: number, range: ChartRange): HistoricalPrice[] {
  const { span, step } = SPANS[range];
  const end = toQuarter(now);
  const steps = Math.floor(span / step);
  return Array.from({ length: steps + 1 }, (_, index) => {
    const time = end - (steps - index) * step;
    return {
      end_date_time: new Date(time).toISOString(),
      close: toDollars(priceAt(asset, time)),
    };
  });
}
