import {
  applySearchFilters,
  handleSearchSelect,
  type PocketSearchState,
  removeSelectedFilter,
  setCustomAmountRange,
  setCustomDateRange,
  startPocketSearch,
  toggleFilter,
} from './pocketSearch';
import { shouldShowDisclaimer } from './usePocketTransactions';

/** Evening in New York, where it is the next day in Greenwich already. */
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 31, 21, 30) }));

const allPills = ({ filterData }: PocketSearchState) => Object.values(filterData).flat();
const pill = (state: PocketSearchState, key: string) => {
  const found = allPills(state).find((item) => item.key === key);
  if (!found) throw new Error(`There is no pill "${key}"`);
  return found;
};
const select = (state: PocketSearchState, ...keys: string[]) =>
  keys.reduce((last, key) => toggleFilter(last, pill(last, key), true), state);
const remove = (state: PocketSearchState, key: string) =>
  removeSelectedFilter(state, pill(state, key));
const selectedLabels = (state: PocketSearchState) =>
  allPills(state)
    .filter(({ selected }) => selected)
    .map(({ label }) => label);

test('a search has one name at most, and takes the filters that wait with it', () => {
  const waiting = select(startPocketSearch(), 'Food & Dining', 'LAST_30_DAYS');
  expect(waiting.searchParams).toEqual({});
  const byName = handleSearchSelect(waiting, { type: 'transactionType', name: 'Interest' });
  expect(byName.isFilterActive).toBe(false);
  const byMerchant = handleSearchSelect(byName, { type: 'merchantType', name: 'Luma Coffee' });
  expect(byMerchant.searchParams).toEqual({
    merchant_name: 'Luma Coffee',
    category: ['Food & Dining'],
    from_date: '2026-05-01T04:00:00.000Z',
    end_date: '2026-06-01T03:59:59.999Z',
  });
  expect(handleSearchSelect(byMerchant, undefined).searchParams.merchant_name).toBeUndefined();
});

test('of dates one range counts, the one chosen last', () => {
  const range = { start: '2026-02-01', end: '2026-02-28', label: 'Feb 1 – Feb 28' };
  const custom = setCustomDateRange(select(startPocketSearch(), 'LAST_60_DAYS', 'Travel'), range);
  expect(selectedLabels(custom)).toEqual(['Travel', 'Feb 1 – Feb 28']);
  expect(custom.searchParams).toMatchObject({
    category: ['Travel'],
    from_date: '2026-02-01T05:00:00.000Z',
    end_date: '2026-03-01T04:59:59.999Z',
  });
  expect(applySearchFilters(custom).searchParams).toEqual(custom.searchParams);
  expect(selectedLabels(select(custom, 'LAST_90_DAYS'))).toEqual(['Travel', 'Last 90 days']);
});

test('a filter that is removed leaves nothing behind', () => {
  const dates = { start: '2026-02-01', end: '2026-02-28', label: 'February' };
  const filtered = [
    (state: PocketSearchState) => applySearchFilters(select(state, 'Travel')),
    (state: PocketSearchState) => setCustomDateRange(state, dates),
    (state: PocketSearchState) => setCustomAmountRange(state, { min: 10, max: 0, label: '$10' }),
  ].reduce((state, change) => change(state), startPocketSearch());
  expect(filtered.searchParams).toMatchObject({ category: ['Travel'], min_trn_amount: 10 });

  const keys = ['Travel', 'CUSTOM_DATE_RANGE', 'CUSTOM_AMOUNT_RANGE'];
  const bare = keys.reduce(remove, filtered);
  expect(bare).toEqual(startPocketSearch());
  expect(applySearchFilters(bare).searchParams).toEqual({});
});

test('no limit to either side is no filter', () => {
  const state = setCustomAmountRange(startPocketSearch(), { min: 0, max: 0, label: '' });
  expect(pill(state, 'CUSTOM_AMOUNT_RANGE')).toMatchObject({
    selected: false,
    label: 'Custom amount',
  });
});

test.each([
  [{ from_date: '2026-05-01' }, { next: undefined }, true],
  [{ from_date: '2026-05-01' }, { next: 2 }, true],
  [{}, { next: undefined }, false],
])('a search of %j that ends with %j leads to the statements: %s', (search, paging, expected) => {
  const page = { transactions: [], page: 1, limit: 25, total_count: 0, ...paging };
  expect(shouldShowDisclaimer(page, search)).toBe(expected);
});
