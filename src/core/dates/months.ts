import type { DateInput } from './readDate';

export const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
export const monthsShortFormat = months.map((name) => name.slice(0, 3));

/** Takes the month's number, 1 to 12. */
export const getMonthName = (month: number) => months[month - 1];
export const getShortMonthName = (month: number) => monthsShortFormat[month - 1];

/** The month a statement belongs to, whatever the device's time zone. */
export const getUTCMonth = (value: DateInput) => months[new Date(value).getUTCMonth()];
