import { getSellAmountOptions } from './quickAmounts';

test.each([
  [undefined, ['All']],
  [1.99, ['All']],
  [2, ['$1', 'All']],
  [3, ['$2', 'All']],
  [4, ['$1', '$2', 'All']],
  [10, ['$3', '$5', 'All']],
  [49, ['$12', '$25', 'All']],
  [50, ['$15', '$25', 'All']],
  [57, ['$15', '$30', 'All']],
  [5000, ['$1250', '$2500', 'All']],
])('who has coins worth %p is offered to sell %j', (value, labels) => {
  expect(getSellAmountOptions(value).map(({ label }) => label)).toEqual(labels);
});
