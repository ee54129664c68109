import type { CryptoPortfolioCurrency } from '@/domain/crypto/endpoints';
import {
  displaySortOptionValues,
  hasCurrencyBeenPurchased,
  sortCurrencyData,
} from './myCryptoSorting';

const coin = (cryptocurrency_type: string, today: number, usd_value: number) =>
  ({
    cryptocurrency_type,
    cryptocurrency_amount: 0.5,
    period_change_percent: today,
    usd_value,
  }) as CryptoPortfolioCurrency;

test('coins are sorted by what they show, and one that stood still is still owned', () => {
  const [fell, rose, still] = [coin('A', -0.4, 30), coin('B', 3.1, 10), coin('C', 0, 20)];
  const coins = [fell, rose, still];
  expect(sortCurrencyData(coins, 'today_chg_pct')).toEqual([rose, still, fell]);
  expect(sortCurrencyData(coins, 'total_val')).toEqual([fell, still, rose]);
  expect(sortCurrencyData(coins, 'color')).toEqual(coins);
  expect(coins[0]).toBe(fell);
  expect(displaySortOptionValues(fell, 'today_chg_pct')).toEqual({
    value: -0.4,
    isPercentage: true,
    shouldDisplayState: true,
  });
  expect(displaySortOptionValues(fell, 'total_val')).toMatchObject({
    value: 30,
    shouldDisplayState: false,
  });
  // What isn't known is no change of 0%.
  expect(displaySortOptionValues(fell, 'total_chg_pct').value).toBeUndefined();
  expect([still, undefined].map(hasCurrencyBeenPurchased)).toEqual([true, false]);
});
