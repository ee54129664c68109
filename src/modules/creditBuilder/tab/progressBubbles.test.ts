import { getBubblesArray } from './progressBubbles';

const MARCH = 3;
const textOf = (paid: number) =>
  getBubblesArray(paid, MARCH).map(({ subHeader, iconName }) => `${subHeader} ${iconName}`);

test('the year ends in the month of the last payment, and its milestones have badges of their own', () => {
  expect(textOf(4)).toEqual([
    'Apr CreditBuilderWalk',
    'May GenericCheckCircle',
    'Jun GenericCheckCircle',
    'Jul GenericCheckCircle',
    'Aug CreditBuilderCircle',
    'Sep CreditBuilderMedalLine',
    'Oct CreditBuilderCircle',
    'Nov CreditBuilderCircle',
    'Dec CreditBuilderCircle',
    'Jan CreditBuilderCircle',
    'Feb CreditBuilderCircle',
    'Mar CreditBuilderCompleteLine',
  ]);
});

test.each([
  [0, { Start: 1, Inactive: 11 }],
  [12, { Start: 1, Streak: 2, Active: 9 }],
  [15, { Start: 1, Streak: 2, Active: 9 }],
])('with %d payments made', (paid, expected) => {
  const counts: Record<string, number> = {};
  for (const { status } of getBubblesArray(paid, MARCH)) counts[status] = (counts[status] ?? 0) + 1;
  expect(counts).toEqual(expected);
});
