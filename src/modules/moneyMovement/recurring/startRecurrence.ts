import { TRANSFER_FREQUENCY } from '@/modules/banking/commands/transferFrequency';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '../constants/recurringTransfers';
import type { RecurringTransferState } from '../rules/RecurringTransferState';

/** Once, or every month from today on. */
export const startRecurrence = (isRecurrent?: boolean): RecurringTransferState => ({
  ...DEFAULT_RECURRING_TRANSFER_STATE,
  ...(isRecurrent && { enabled: true, frequency: TRANSFER_FREQUENCY.Monthly }),
});
