import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoPortfolioCurrency } from '@/domain/crypto/endpoints';
import { largestFirst } from '@/domain/marketData/performance';
import './strings';

type SortOption = {
  key: string;
  name: string;
  field: keyof CryptoPortfolioCurrency & `${'usd' | 'period' | 'total'}_${string}`;
  isPercentage?: boolean;
  /** A change goes up or down, a value doesn't. */
  isChange?: boolean;
};

export const SORT_OPTIONS_MY_CRYPTO: SortOption[] = [
  {
    key: 'today_chg_pct',
    name: templateTs1('myCryptoListSortOptionTodayChgPct'),
    field: 'period_change_percent',
    isPercentage: true,
    isChange: true,
  },
  {
    key: 'today_chg_val',
    name: templateTs1('myCryptoListSortOptionTodayChgVal'),
    field: 'period_change_amount_usd',
    isChange: true,
  },
  {
    key: 'total_chg_pct',
    name: templateTs1('myCryptoListSortOptionTotalChgPct'),
    field: 'total_change_percent',
    isPercentage: true,
    isChange: true,
  },
  {
    key: 'total_chg_val',
    name: templateTs1('myCryptoListSortOptionTotalChgVal'),
    field: 'total_change_amount_usd',
    isChange: true,
  },
  { key: 'total_val', name: templateTs1('myCryptoListSortOptionTotalVal'), field: 'usd_value' },
];

const optionOf = (key: string) => SORT_OPTIONS_MY_CRYPTO.find((option) => option.key === key);

export function sortCurrencyData(coins: CryptoPortfolioCurrency[], key: string) {
  const option = optionOf(key);
  return option ? largestFirst(coins, (coin) => coin[option.field]) : [...coins];
}

/** What a row shows for the way the list is sorted. A value that isn't known isn't zero. */
export type DisplayValues = { value?: number; isPercentage: boolean; shouldDisplayState: boolean };

export function displaySortOptionValues(coin: CryptoPortfolioCurrency, key: string): DisplayValues {
  const option = optionOf(key);
  return {
    value: option && coin[option.field],
    isPercentage: option?.isPercentage ?? false,
    shouldDisplayState: option?.isChange ?? false,
  };
}

/** A coin whose price didn't move today is no less the customer's. */
export const hasCurrencyBeenPurchased = (coin?: CryptoPortfolioCurrency): boolean =>
  (coin?.cryptocurrency_amount ?? 0) > 0;
