import { getAveraged10Items, interpolateData, type TimeSeriesPoint } from './timeSeries';

const series = (...values: number[]): TimeSeriesPoint[] =>
  values.map((value, index) => ({ date: new Date(index * 60_000), value: [index, value] }));

const counted = (count: number) => series(...Array.from({ length: count }, (_, index) => index));
const heights = (points: readonly TimeSeriesPoint[]) => points.map(({ value }) => value[1]);

test.each([
  [3, series(0, 9, 9, 6, 9, 9, 0), [0, 2, 4, 6, 4, 2, 0]],
  [3, series(0, 9, 9, 6, 9, 9, 0, 9), [0, 2, 4, 6, 4, 2, 0]],
  [1, series(5, 7), [5, 7]],
  [0, series(5, 7), [5, 7]],
  [2, [], []],
])('a step of %s keeps its points and fills the line between them', (step, points, expected) => {
  const filled = interpolateData(points, step);
  expect(heights(filled)).toEqual(expected);
  expect(filled.map(({ name, value }) => [name, value[0]])).toEqual(
    expected.map((_, index) => [String(index), index]),
  );
});

test('points that stay move forward by a second for each one before them', () => {
  const seconds = interpolateData(series(0, 0, 0, 0), 3).map(({ date }) => date.getTime() / 1000);
  expect(seconds).toEqual([0, 0, 0, 183]);
});

test.each([
  [10, [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]],
  [25, [0.5, 2.5, 4.5, 6.5, 8.5, 10.5, 12.5, 14.5, 16.5, 21]],
  [9, [0, 1, 2, 3, 4, 5, 6, 7, 8]],
])('%s points are averaged to ten at most', (count, expected) => {
  expect(heights(getAveraged10Items(counted(count)))).toEqual(expected);
});
