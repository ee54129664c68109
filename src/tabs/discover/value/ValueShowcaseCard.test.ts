import { getPercentageRange } from './ValueShowcaseCard';

test.each([
  [1, 10],
  [0.99, 10],
  [0.9899, undefined],
  [0.5, undefined],
  [1.01, undefined],
])('who earned more than %p of all ranks within %p', (percentile, range) => {
  expect(getPercentageRange(percentile)).toBe(range);
});
