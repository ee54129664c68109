import { addYears } from 'date-fns/addYears';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { dollarsToPennies } from '@/core/format/currency';
import { TRANSFER_FREQUENCY, type TransferFrequency } from '../endpoints';

/**
 * The day on which a goal is reached by transfers of the same amount. Nothing where their days aren't
 * known, and where none of us will see it. The goal is what is still missing, in dollars like the amount.
 */
export function goalReachDateCalculator(
  goal: number,
  amount: number,
  startDate?: Date,
  frequency?: TransferFrequency,
): Date | undefined {
  if (!startDate || !frequency || !(amount > 0)) return undefined;
  const transfers = Math.ceil(dollarsToPennies(goal) / dollarsToPennies(amount));
  if (transfers <= 1) return startDate;
  const reached = moveOn(startDate, transfers - 1, frequency);
  return reached && reached <= addYears(startDate, MOST_YEARS) ? reached : undefined;
}

/** A cent a day reaches some goals only after the end of all calendars. */
const MOST_YEARS = 50;

function moveOn(start: Date, periods: number, frequency: TransferFrequency): Date | undefined {
  const day = new Date(start);
  switch (frequency) {
    case TRANSFER_FREQUENCY.OneTime:
    case TRANSFER_FREQUENCY.UponDirectDeposit:
      return undefined;
    case TRANSFER_FREQUENCY.Daily:
      day.setDate(day.getDate() + periods);
      return day;
    case TRANSFER_FREQUENCY.Weekly:
      day.setDate(day.getDate() + 7 * periods);
      return day;
    case TRANSFER_FREQUENCY.EveryOtherWeek:
      day.setDate(day.getDate() + 14 * periods);
      return day;
    case TRANSFER_FREQUENCY.Monthly:
      // Days that the month lacks carry into the next one: the back end counts like that, too.
      day.setMonth(day.getMonth() + periods);
      return day;
    case TRANSFER_FREQUENCY.EndOfMonth:
      day.setDate(1);
      day.setMonth(day.getMonth() + periods);
      return startOfDay(lastDayOfMonth(day));
    default:
      return day;
  }
}
