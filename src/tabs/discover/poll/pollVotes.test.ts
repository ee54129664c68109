import { parseVotesPollResponse } from './pollVotes';

const OPTIONS = [
  { id: 'a', copy: 'A' },
  { id: 'b', copy: 'B' },
];
const votes = (totals: Record<string, number>) =>
  Object.entries(totals).map(([answer_option_id, vote_total]) => ({
    answer_option_id,
    vote_total,
  }));

test.each([
  [{ a: 3, b: 1 }, { A: 0.75, B: 0.25 }, undefined],
  [{ a: 0, b: 0 }, { A: 0, B: 0 }, undefined],
  [{ a: 1, gone: 1 }, { A: 0.5 }, undefined],
  [{ a: 999 }, { A: 1 }, undefined],
  [{ a: 1499 }, { A: 1 }, 'About 1,000 people answered'],
  [{ a: 1500 }, { A: 1 }, 'About 2,000 people answered'],
])('%j', (totals, shares, legend) => {
  const parsed = parseVotesPollResponse(votes(totals), OPTIONS);
  const told = parsed.results.map(({ copy, percentage }) => [copy, percentage]);
  expect(Object.fromEntries(told)).toEqual(shares);
  expect(parsed.legend).toBe(legend);
});
