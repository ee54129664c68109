import type { TransferFrequency } from '../commands/transferFrequency';

export type RecurringTransferType =
  'POCKET_TO_POCKET' | 'LINKED_ACCOUNT_TO_POCKET' | 'POCKET_TO_LINKED_ACCOUNT';

export type RecurringTransfer = {
  id: string;
  transfer_type: RecurringTransferType;
  /** Dollars. */
  amount: number;
  frequency: TransferFrequency;
  /** Of a pocket or a linked account, by the transfer's type. */
  source_id: string;
  source_name: string;
  destination_id: string;
  destination_name: string;
  first_transfer_date: string;
  next_transfer_date: string;
};
