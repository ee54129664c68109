import type { InvestPosition } from './endpoints';
import { getPerformanceValue, sortPositions } from './sortOptions';

const position = (unrealized_day_PL_percent?: number, cost_basis = 0) =>
  ({ unrealized_day_PL_percent, cost_basis }) as InvestPosition;

test('positions are sorted by what they show, and a missing figure is nothing', () => {
  const [rose, unknown, fell] = [position(2, 10), position(undefined, 30), position(-1, 20)];
  const held = [fell, unknown, rose] as InvestPosition[];
  expect(sortPositions(held, 'today_chg_pct')).toEqual([rose, unknown, fell]);
  expect(sortPositions(held, 'total_val')).toEqual([unknown, fell, rose]);
  expect(sortPositions(held, 'name')).toEqual(held);
  expect(held[0]).toBe(fell);
  expect(getPerformanceValue(position(2, 10), 'total_val')).toEqual({ value: 10 });
  expect(getPerformanceValue(position(2, 10), 'name')).toEqual({ performance: 2 });
});
