import { expect, test } from '@jest/globals';
import { pageOf } from './pageOf.ts';

const letters = ['a', 'b', 'c', 'd', 'e'];

test.each([
  [{ limit: '2' }, ['a', 'b'], 2],
  [{ limit: '2', page: '3' }, ['e'], undefined],
  [{ limit: '5' }, letters, undefined],
  [{ limit: '2', page: '4' }, [], undefined],
  [{ limit: 'x', page: '-1' }, letters, undefined],
])('%j gives %j and names the next page %s', (query, items, next) => {
  const page = pageOf(letters, query);
  expect(page.items).toEqual(items);
  expect(page.paging.next).toBe(next);
});
