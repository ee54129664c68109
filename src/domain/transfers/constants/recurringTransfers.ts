import {
  TRANSFER_FREQUENCY,
  type TransferFrequency,
} from '@/domain/banking/commands/transferFrequency';
import type { RecurringTransferState } from '../rules/RecurringTransferState';

/** In the order in which customers choose from them. */
export const ALLOWABLE_FREQUENCIES: TransferFrequency[] = [
  TRANSFER_FREQUENCY.Daily,
  TRANSFER_FREQUENCY.Weekly,
  TRANSFER_FREQUENCY.EveryOtherWeek,
  TRANSFER_FREQUENCY.Monthly,
  TRANSFER_FREQUENCY.EndOfMonth,
  TRANSFER_FREQUENCY.UponDirectDeposit,
];

/** One transfer, today. A copy of it keeps the day on which it was made. */
export const DEFAULT_RECURRING_TRANSFER_STATE: Readonly<RecurringTransferState> = {
  enabled: false,
  frequency: TRANSFER_FREQUENCY.OneTime,
  get startDate() {
    return new Date();
  },
};
/** The same for transfers to a savings goal. */
export const DEFAULT_SAVE_POCKET_RECURRING_TRANSFER_STATE = DEFAULT_RECURRING_TRANSFER_STATE;

/** How often, and how many times at most, the list is read until a canceled transfer is gone. */
export const RECURRING_TRANSFERS_POLLING_INTERVAL_MS = 1000;
export const RECURRING_TRANSFERS_POLLING_MAX_ITERATION = 10;
