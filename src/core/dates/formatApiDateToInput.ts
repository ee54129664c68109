import { toDateFormat } from './toDateFormat';

/** "1990-12-31" as the date-of-birth field shows it: "12/31/1990". */
export const formatApiDateToInput = (day: string): string =>
  toDateFormat(day, 'ln_month_ln_day_ln_year');
