import { dayPerformance } from './dayPerformance';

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
  ['one that doesn’t say', [[110, 10], [95]], undefined],
] as [string, [number, number?][], number | undefined][])(
  'how the day went: %s',
  (_, holdings, expected) => {
    const performance = dayPerformance(
      holdings.map(([value, dayChange]) => ({ value, dayChange })),
    );
    expect(performance).toEqual(expected === undefined ? undefined : expect.closeTo(expected));
  },
);
