import {
  type ActivitySearchState,
  applySearchFilters,
  removeSelectedFilter,
  searchByName,
  setCustomAmountRange,
  setCustomDateRange,
  startActivitySearch,
  toggleFilter,
} from './activitySearch';
import { getSearchFilters, toCategoryPill } from './searchFilters';

/** Evening in New York, where it is the next day in Greenwich already. */
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 31, 21, 30) }));

const start = () =>
  startActivitySearch(
    getSearchFilters(['Food', 'Travel'].map((name) => toCategoryPill(name, name, name))),
  );
const allPills = ({ filters }: ActivitySearchState) => Object.values(filters).flat();
const pill = (state: ActivitySearchState, key: string) => {
  const found = allPills(state).find((item) => item.key === key);
  if (!found) throw new Error(`There is no pill "${key}"`);
  return found;
};
const select = (state: ActivitySearchState, ...keys: string[]) =>
  keys.reduce((last, key) => toggleFilter(last, pill(last, key), true), state);
const remove = (state: ActivitySearchState, key: string) =>
  removeSelectedFilter(state, pill(state, key));
const selectedLabels = (state: ActivitySearchState) =>
  allPills(state)
    .filter(({ selected }) => selected)
    .map(({ label }) => label);

test('a name takes the filters that wait with it, and leaves them when it goes', () => {
  const waiting = select(start(), 'Food', 'LAST_30_DAYS');
  expect(waiting.search).toEqual({});
  const named = searchByName(waiting, 'Luma Coffee');
  const filters = { category: ['Food'], start: '2026-05-01', end: '2026-05-31' };
  expect(named.search).toEqual({ name: 'Luma Coffee', ...filters });
  expect(searchByName(named, undefined).search).toEqual(filters);
});

test('of dates one range counts, the one chosen last', () => {
  const range = { start: '2026-02-01', end: '2026-02-28', label: 'Feb 1 – Feb 28' };
  const custom = setCustomDateRange(select(start(), 'LAST_60_DAYS', 'Travel'), range);
  expect(selectedLabels(custom)).toEqual(['Travel', 'Feb 1 – Feb 28']);
  expect(custom.search).toEqual({ category: ['Travel'], start: '2026-02-01', end: '2026-02-28' });
  expect(applySearchFilters(custom).search).toEqual(custom.search);
  expect(selectedLabels(select(custom, 'LAST_90_DAYS'))).toEqual(['Travel', 'Last 90 days']);
});

test('a filter that is removed leaves nothing behind', () => {
  const dates = { start: '2026-02-01', end: '2026-02-28', label: 'February' };
  const filtered = [
    (state: ActivitySearchState) => applySearchFilters(select(state, 'Travel')),
    (state: ActivitySearchState) => setCustomDateRange(state, dates),
    (state: ActivitySearchState) => setCustomAmountRange(state, { min: 10, max: 0, label: '$10' }),
  ].reduce((state, change) => change(state), start());
  expect(filtered.search).toMatchObject({ category: ['Travel'], min: 10 });

  const keys = ['Travel', 'CUSTOM_DATE_RANGE', 'CUSTOM_AMOUNT_RANGE'];
  const bare = keys.reduce(remove, filtered);
  expect(bare).toEqual(start());
  expect(applySearchFilters(bare).search).toEqual({});
});

test('no limit to either side is no filter', () => {
  const state = setCustomAmountRange(start(), { min: 0, max: 0, label: '' });
  expect(pill(state, 'CUSTOM_AMOUNT_RANGE')).toMatchObject({
    selected: false,
    label: 'Custom amount',
  });
});
