import { isRecurringTransfer } from '../accounts/transferTerms';
import type { RecurringTransferState } from '../rules/RecurringTransferState';

export const isRepeated = ({ enabled, frequency }: RecurringTransferState): boolean =>
  enabled && isRecurringTransfer(frequency);
