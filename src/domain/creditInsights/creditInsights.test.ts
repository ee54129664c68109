import type { CreditScoreSnapshot, ScoreIngredients } from './endpoints';
import { getScoreFactorItems, isFactorUnavailable } from './scoreFactors';
import {
  calculateMinMax,
  ciScoreDate,
  getModifiedScoreArray,
  getScoreHistoryDateArray,
} from './scoreHistory';

test.each([
  [[700, 700], 680, 718],
  [[700, '710'], 685, 723],
  [[711, null, 700], 690, 719],
  [['700', 'abc'], undefined, undefined],
  [[], undefined, undefined],
])('a chart of %j reaches from %s to %s', (scores, min, max) => {
  const bounds = calculateMinMax(scores);
  expect([bounds.min, bounds.max]).toEqual([min, max]);
});

describe('when a score came', () => {
  const at = (time: string) => new Date(`2026-01-08T${time}`);
  afterEach(() => jest.useRealTimers());

  test.each([
    ['09:00', '2026-01-08T08:01', 'just now'],
    ['09:00', '2026-01-08T08:00', '1 hour ago'],
    ['09:00', '2026-01-08T07:00', '2 hours ago'],
    ['00:30', '2026-01-07T23:45', 'just now'],
    ['01:30', '2026-01-07T23:00', 'yesterday'],
    ['09:00', '2026-01-02T23:00', 'Friday'],
    ['09:00', '2026-01-01', 'January 1'],
    ['09:00', '2026-01-01T00:00:00.000Z', 'January 1'],
    ['09:00', '2025-12-01', 'December 1, 2025'],
  ])('at %s, %s is %s', (now, date, label) => {
    jest.useFakeTimers({ now: at(now) });
    expect(ciScoreDate(date)).toBe(label);
  });
});

test('a chart of years ends with the latest year, each day with its own score', () => {
  const history = Array.from({ length: 15 }, (_, index) => ({
    date: `${2025 + Math.floor(index / 12)}-${String((index % 12) + 1).padStart(2, '0')}-01`,
    credit_score: 600 + index,
  }));
  const dates = getScoreHistoryDateArray(history);
  expect([dates[0], dates.at(-1)]).toEqual(['2025-04-01', '2026-03-01']);
  expect(getModifiedScoreArray(history).at(-1)).toBe(614);
  expect(getModifiedScoreArray(history)).toHaveLength(dates.length);
});

test('a factor that the report says nothing of is explained, not graded', () => {
  const summaries = { below_average: 'b', average: 'a', good: 'g', excellent: 'e' };
  const mapping: ScoreIngredients = {
    ingredients: [
      { factor: 'credit-age', summaries, description: 'How old your accounts are' },
      { factor: 'credit-usage', summaries, description: 'How much you use' },
    ],
  };
  const snapshot: CreditScoreSnapshot = {
    factors: { 'credit-age': { grade: 'good', figure: '6 yrs', gauge_percentage: 0.4 } },
  };
  const [age, usage] = getScoreFactorItems(snapshot, mapping);
  expect(age).toMatchObject({ value: 'good', scoreIngredientDetails: { factorSummary: 'g' } });
  expect(usage && isFactorUnavailable(usage)).toBe(true);
  expect(usage?.scoreIngredientDetails.factorSummary).toBe('How much you use');
});
