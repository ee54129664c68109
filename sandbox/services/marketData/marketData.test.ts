/*
 * Checks each asset's history against its current price and against a history read three days
 * later.
 */
import type { ChartRange } from '@/domain/marketData/endpoints';
import { assets } from './assets.ts';
import { historyOf, priceNow } from './prices.ts';

const NOW = Date.now();
const DAY = 86_400_000;

test.each(['1d', '1w', '1m', '1y', 'all'] as ChartRange[])(
  'the history of %s leads to the price of now',
  (range) => {
    for (const asset of assets) {
      const history = historyOf(asset, NOW, range);
      const last = (history.at(-1)?.close ?? 0) * 100;
      // The current price sways by at most 0.002 of the unrest, which is 0.09% for an unrest of
      // 0.45.
      expect(Math.abs(priceNow(asset, NOW) / last - 1)).toBeLessThan(0.001);
      expect(Math.min(...history.map(({ close }) => close))).toBeGreaterThan(0);
    }
  },
);

test('what an asset has cost at a time stays so, however much time passes', () => {
  for (const asset of assets) {
    const week = historyOf(asset, NOW + 3 * DAY, '1w');
    const day = historyOf(asset, NOW, '1d');
    const common = day.filter(({ end_date_time }) =>
      week.some((later) => later.end_date_time === end_date_time),
    );
    // Three days are a whole number of two-hour steps, so 13 points coincide.
    expect(common.length).toBeGreaterThan(10);
    expect(week).toEqual(expect.arrayContaining(common));
  }
});
