/*
 * Returns a copy of the state with the new frequency, leaving the given state untouched.
 */
import { currentDate, getLastDayOfMonth } from '@/core/dates/dateArithmetic';
import {
  TRANSFER_FREQUENCY,
  type TransferFrequency,
} from '@/domain/banking/commands/transferFrequency';
import type { RecurringTransferState } from '@/domain/transfers/rules/RecurringTransferState';

/** Some frequencies name their first day themselves. */
export function withFrequency(
  state: RecurringTransferState,
  frequency: TransferFrequency,
): RecurringTransferState {
  switch (frequency) {
    case TRANSFER_FREQUENCY.UponDirectDeposit:
      return { ...state, frequency, startDate: currentDate() };
    case TRANSFER_FREQUENCY.EndOfMonth:
      // Replaces any date picked before: chosen on 10 June, it starts on 30 June.
      return { ...state, frequency, startDate: getLastDayOfMonth(currentDate()) };
    default:
      // Keeps the start date that the state already has.
      return { ...state, frequency };
  }
}
