import type { ChartRange } from '@/domain/marketData/endpoints';
import { assets } from './assets.ts';
import { historyOf, priceNow } from './prices.ts';

const NOW = Date.UTC(2026, 5, 1, 15, 7);
const HOUR = 3_600_000;

test.each(['1d', '1w', '1m', '1y', 'all'] as ChartRange[])(
  'the history of %s leads to the price of now, by way of yesterday’s',
  (range) => {
    for (const asset of assets) {
      const history = historyOf(asset, NOW, range);
      expect(history.at(-1)?.close).toBe(asset.now / 100);
      expect(Math.min(...history.map(({ close }) => close))).toBeGreaterThan(0);
      if (range === '1d') expect(history[0]?.close).toBe(asset.yesterday / 100);
      expect(historyOf(asset, NOW + 5_000, range)).toEqual(history);
      expect(Math.abs(priceNow(asset, NOW + HOUR) / asset.now - 1)).toBeLessThan(0.001);
    }
  },
);
