import { currentDate, getLastDayOfMonth } from './dateArithmetic';

/** A schedule starts at once, one for month ends with the end of this month. */
export const getStartDateByRecurringFrequency = (frequency: string): Date =>
  frequency === 'END_OF_MONTH' ? getLastDayOfMonth(currentDate()) : currentDate();
