/*
 * Checks how a search becomes request parameters, and when its last page leads on to the
 * statements.
 */
import { toPocketSearch } from './pocketSearch';
import { shouldShowDisclaimer } from './usePocketTransactions';

/**
 * "Luma Coffee" is in both lists, to show that the merchant wins.
 */
const names = { merchant_names: ['Luma Coffee'], transaction_names: ['Interest', 'Luma Coffee'] };

// A name in neither list is still sent, as a merchant's.
test.each([
  ['Luma Coffee', { merchant_name: 'Luma Coffee' }],
  ['Interest', { transaction_name: 'Interest' }],
  ['Nobody’s Shop', { merchant_name: 'Nobody’s Shop' }],
])('a search for "%s" asks for %j', (name, expected) => {
  expect(toPocketSearch({ name }, names)).toEqual(expected);
});

// Midnight in New York is 05:00 UTC in February, so this holds only when the tests run in that
// time zone.
test('the days of a search are whole ones in New York', () => {
  expect(toPocketSearch({ start: '2026-02-01', end: '2026-02-28' })).toEqual({
    from_date: '2026-02-01T05:00:00.000Z',
    end_date: '2026-03-01T04:59:59.999Z',
  });
});

// An empty token counts as none, and a page without rows ends the search even with a token.
test.each([
  [{ from_date: '2026-05-01' }, { next: undefined }, true],
  [{ from_date: '2026-05-01' }, { next: 'token' }, true],
  [{ from_date: '2026-05-01' }, { next: '' }, true],
  [{}, { next: undefined }, false],
])('a search of %j that ends with %j leads to the statements: %s', (search, paging, expected) => {
  const page = { transactions: [], page: 1, limit: 25, total_count: 0, ...paging };
  expect(shouldShowDisclaimer(page, search)).toBe(expected);
});
