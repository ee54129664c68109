import { getAmountFilterLabel } from './cardSearch';

test.each([
  [20, 20, '$20'],
  [20, 50, '$20 - $50'],
  [20, 0, '$20 - $99999'],
  [0, 50, '$0 - $50'],
  [0, 0, ''],
])('amounts from %i to %i are called "%s"', (min, max, label) => {
  expect(getAmountFilterLabel(min, max)).toBe(label);
});
