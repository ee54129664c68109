import { isStoreCard } from './useAwaitStoreCard';

const card = { card_id: 'store-42' };

test.each([
  ['42', true],
  ['43', false],
  ['', false],
  [undefined, false],
])('the card with the id %s from the store is found: %s', (incommId, isFound) => {
  expect(isStoreCard(card, incommId)).toBe(isFound);
});
