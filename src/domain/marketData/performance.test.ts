import { calculateAssetPerformanceUpToPoint, getPerformanceColor } from './performance';

const points = (...values: number[]) => values.map((value) => ({ date: new Date(), value }));

test.each([
  [points(50, 70), 55, 10, 'accentG'],
  [points(50), 45, -10, 'accentE'],
  [points(3), 2.6, -13.33, 'accentE'],
  [points(0), 45, 0, 'accentG'],
  [[], 45, undefined, 'accentE'],
])('the change since %j to %s is %s', (series, value, change, color) => {
  expect(calculateAssetPerformanceUpToPoint(series, value)).toBe(change);
  expect(getPerformanceColor(change)).toBe(color);
});
