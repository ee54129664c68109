import { getRecurringOrderDay } from './recurringSchedule';

test.each([
  ['DAILY', '2031-05-07', 'when the market is open'],
  ['WEEKLY', '2031-05-07', 'on Wednesday'],
  ['BI_WEEKLY', '2031-05-07', 'on Wednesday'],
  ['MONTHLY', '2031-05-03', 'on the 3rd of the month'],
  ['MONTHLY', '2031-05-30', 'on the 30th of the month'],
  ['MONTHLY', '2031-05-31', 'on the last day of the month'],
  ['MONTHLY', '2031-02-28', 'on the last day of the month'],
] as const)('%s from %s on', (frequency, firstDay, text) => {
  expect(getRecurringOrderDay({ frequency, firstDay })).toBe(text);
});
