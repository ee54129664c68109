import { templateTs1 } from '@/core/strings/templateTs1';
import { largestFirst } from '@/domain/marketData/performance';
import type { InvestPosition, InvestWatchlistItem } from './endpoints';
import './strings';

/** What each choice sorts by and shows. The keys are kept on customers' devices. */
const POSITION_FIELDS = {
  today_chg_pct: 'unrealized_day_PL_percent',
  today_chg_val: 'unrealized_day_PL',
  total_chg_pct: 'unrealized_PL_percent',
  total_chg_val: 'unrealized_PL',
  // What was paid for it.
  total_val: 'cost_basis',
} as const;

const FOLLOWING_FIELDS = {
  today_chg_pct: 'percentage_change',
  today_chg_val: 'price_change',
  share_price: 'market_price',
} as const;

const isKeyOf = <Fields extends object>(
  fields: Fields,
  key: string,
): key is keyof Fields & string => key in fields;

const shownFigure = (key: string, figure: number | undefined) =>
  key.endsWith('_pct') ? { performance: figure } : { value: figure };

/** Percent or dollars, as the list is sorted; with a key of another list, how the day went. */
export function getPerformanceValue(position: InvestPosition, key: string) {
  const known = isKeyOf(POSITION_FIELDS, key) ? key : 'today_chg_pct';
  return shownFigure(known, position[POSITION_FIELDS[known]]);
}

export function getFollowingPerformanceValue(item: InvestWatchlistItem, key: string) {
  const known = isKeyOf(FOLLOWING_FIELDS, key) ? key : 'today_chg_pct';
  return shownFigure(known, item[FOLLOWING_FIELDS[known]]);
}

export const sortPositions = (positions: InvestPosition[] | undefined, key: string) =>
  positions && isKeyOf(POSITION_FIELDS, key)
    ? largestFirst(positions, (position) => position[POSITION_FIELDS[key]])
    : positions;

export const sortWatchlistItems = (items: InvestWatchlistItem[] | undefined, key: string) =>
  items && isKeyOf(FOLLOWING_FIELDS, key)
    ? largestFirst(items, (item) => item[FOLLOWING_FIELDS[key]])
    : items;

export const SORT_OPTIONS_PORTFOLIO = [
  { key: 'today_chg_pct', name: templateTs1('investAssetListSortOptionTodayChgPct') },
  { key: 'today_chg_val', name: templateTs1('investAssetListSortOptionTodayChgVal') },
  { key: 'total_chg_pct', name: templateTs1('investAssetListSortOptionTotalChgPct') },
  { key: 'total_chg_val', name: templateTs1('investAssetListSortOptionTotalChgVal') },
  { key: 'total_val', name: templateTs1('investAssetListSortOptionTotalVal') },
];

export const SORT_OPTIONS_FOLLOWING = [
  { key: 'today_chg_pct', name: templateTs1('investAssetListSortOptionTodayChgPct') },
  { key: 'today_chg_val', name: templateTs1('investAssetListSortOptionTodayChgVal') },
  { key: 'share_price', name: templateTs1('investAssetListSortOptionSharePrice') },
];
