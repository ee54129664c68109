import { noteBackEndTime } from '@/core/time/backEndTime';
import { DAY_IN_MS, ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { DateInTimezone } from './DateInTimezone';
import {
  addToDate,
  currentDate,
  isTimestampWithinDays,
  roundedDifferenceInDays,
} from './dateArithmetic';
import {
  formatApiDateToInput,
  formatDateHideCurrentYearInLocalTimezone,
  formatDateRangeInLocalTimezone,
  getOrdinalSuffix,
  getUTCMonth,
  toDateAndTimeFormat,
  toDateFormat,
  toDateFormatInLocalTimezone,
} from './formatDate';
import { isDateNaN, isValidDate, parseToLocalDate } from './readDate';

const localMoment = new Date(2025, 8, 7, 15, 5);

test.each([
  ['ln_year_ln_month_ln_day', '2025-09-07'],
  ['lt_month_sn_day_lex_ln_year', 'September 7th, 2025'],
  ['st_day_st_month_sn_day', 'Sun, Sep 7'],
  ['ln_month_ln_day_sn_year', '09/07/25'],
  ['ln_month_ln_day_ln_year_dashes', '09-07-2025'],
  ['l_time', '3:05 PM'],
] as const)('the pattern %s writes %s', (pattern, text) => {
  expect(toDateFormat(localMoment, pattern)).toBe(text);
});

test('a date is followed by its time', () => {
  expect(toDateAndTimeFormat(localMoment, 'st_month_sn_day')).toBe('Sep 7 at 3:05 PM');
});

test('a day of the back end stays the same day wherever the device is', () => {
  for (const day of ['2025-10-01', '2025-10-01T00:00:00Z', new Date('2025-10-01')]) {
    expect(toDateFormatInLocalTimezone(day, 'st_month_sn_day')).toBe('Oct 1');
  }
  expect(toDateFormat('2025-10-01', 'st_month_sn_day')).toBe('Oct 1');
  expect(parseToLocalDate('2025-10-01')).toEqual(new Date(2025, 9, 1));
  expect(formatApiDateToInput('1990-12-31')).toBe('12/31/1990');
  expect(['2025-10-01', '2025-10-01T00:00:00Z'].map(getUTCMonth)).toEqual(['October', 'October']);
});

test('a time in another zone is written as clocks there show it', () => {
  const deadline = new DateInTimezone(2025, 0, 31, 23, 59, 'America/New_York');
  expect(deadline.getTime()).toBe(Date.UTC(2025, 1, 1, 4, 59));
  expect(toDateFormat(deadline, 'st_day_lt_month_sn_day')).toBe('Fri, January 31');
});

test.each([
  ['2025-06-03', '2025-06-09', 'June 3rd - 9th'],
  ['2025-06-03', '2025-06-03', 'June 3rd - 3rd'],
  ['2025-06-30', '2025-07-02', 'June 30th - July 2nd'],
  ['2024-06-03', '2025-06-09', 'June 3rd - June 9th'],
])('from %s to %s reads %s', (start, end, text) => {
  expect(formatDateRangeInLocalTimezone(start, end)).toBe(text);
});

test('the year is named only when it is another one', () => {
  const today = currentDate();
  expect(formatDateHideCurrentYearInLocalTimezone(today)).not.toContain(',');
  expect(formatDateHideCurrentYearInLocalTimezone(addToDate(today, { years: 1 }))).toContain(',');
});

test('ordinals of the teens end in "th"', () => {
  expect([1, 2, 3, 11, 12, 13, 22].map((day) => getOrdinalSuffix(new Date(2025, 0, day)))).toEqual([
    'st',
    'nd',
    'rd',
    'th',
    'th',
    'th',
    'nd',
  ]);
});

test.each(['12', '1234', 'Deposit 5', '$12.00', ''])('"%s" is no date', (text) => {
  expect(isDateNaN(text)).toBe(true);
  expect(toDateFormat(text, 'st_month')).toBe('');
});

test.each([
  ['02/29/2024', true],
  ['02/29/2025', false],
  ['2/9/2025', false],
  ['12/31/90', false],
])('%s typed as MM/dd/yyyy is valid: %s', (text, valid) => {
  expect(isValidDate(text, 'MM/dd/yyyy')).toBe(valid);
});

test('a stored time counts for so many days, and a missing one never', () => {
  const yesterday = subDays(1);
  expect(isTimestampWithinDays(String(yesterday), 2)).toBe(true);
  expect(isTimestampWithinDays(yesterday, 0.5)).toBe(false);
  expect(isTimestampWithinDays(null, 1e9)).toBe(false);
  expect(isTimestampWithinDays('soon', 1e9)).toBe(false);
  expect(roundedDifferenceInDays(Date.now(), yesterday)).toBe(1);
});

const subDays = (days: number) => addToDate(currentDate(), { hours: -24 * days }).getTime();

test.each([
  ['slept through the night', 9 * 60 * ONE_MIN_IN_MS, 9 * 60 * ONE_MIN_IN_MS],
  ['been set back', -30 * DAY_IN_MS, 0],
])('the day is the right one on a phone that has %s since the last reply', (_, ahead, passed) => {
  const heardAt = Date.now();
  noteBackEndTime(new Date(heardAt).toUTCString());
  // Its count of the time stands still.
  jest.spyOn(Date, 'now').mockReturnValue(heardAt + ahead);
  expect(Math.abs(currentDate().getTime() - heardAt - passed)).toBeLessThan(2000);
  jest.restoreAllMocks();
});

test.each([
  ['a few minutes off', 5 * ONE_MIN_IN_MS, 0],
  ['set wrong', 30 * DAY_IN_MS, 30 * DAY_IN_MS],
])('where the phone’s clock is %s, the day is the right one', (_, behind, madeUpFor) => {
  noteBackEndTime(new Date(Date.now() + behind).toUTCString());
  const ahead = currentDate().getTime() - Date.now();
  expect(Math.abs(ahead - madeUpFor)).toBeLessThan(2000);
});
