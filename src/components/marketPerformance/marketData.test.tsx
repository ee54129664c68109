import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { dayPerformance } from '@/domain/marketData/dayPerformance';
import { PerformanceLabel } from './PerformanceLabel';

test.each([
  ['nothing held', [], undefined],
  [
    'a gain and a smaller loss',
    [
      [110, 10],
      [95, -5],
    ],
    2.5,
  ],
  ['a gift of today', [[5, 5]], 0],
] as [string, [number, number][], number | undefined][])(
  'how the day went: %s',
  (_, holdings, expected) => {
    const performance = dayPerformance(
      holdings.map(([value, dayChange]) => ({ value, dayChange })),
    );
    expect(performance).toEqual(expected === undefined ? undefined : expect.closeTo(expected));
  },
);

test.each<[ComponentProps<typeof PerformanceLabel>, string]>([
  [{ performance: -1.234 }, 'Down 1.23%'],
  [{ performance: 0 }, 'Up 0.00%'],
  [{ performance: 2, value: -5 }, 'Down 2.00% • $5'],
  [{ value: 1234.5, openMarketSuffix: 'today' }, 'Up $1,234.50 today'],
])('%j reads "%s"', async (props, expected) => {
  await renderInKit(<PerformanceLabel {...props} />);
  expect(screen.getByLabelText(expected)).toBeOnTheScreen();
});
