import { TRANSFER_FREQUENCY } from '@/domain/banking/commands/transferFrequency';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/constants/recurringTransfers';
import type { RecurringTransferState } from '@/domain/transfers/rules/RecurringTransferState';

/** Once, or every month from today on. */
export const startRecurrence = (isRecurrent?: boolean): RecurringTransferState => ({
  ...DEFAULT_RECURRING_TRANSFER_STATE,
  ...(isRecurrent && { enabled: true, frequency: TRANSFER_FREQUENCY.Monthly }),
});
