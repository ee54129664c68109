import type { TransferFrequency } from '@/domain/banking/commands/transferFrequency';

/** How often the customer wants a transfer made. */
export type RecurringTransferState = {
  enabled: boolean;
  frequency: TransferFrequency;
  /** Of the first one. */
  startDate: Date;
};
