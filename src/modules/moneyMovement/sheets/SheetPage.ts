import type { TransferType } from '@/domain/transfers/accounts/transferTypes';

export type SheetPageName =
  /** By card or by bank. */
  | 'TransferSpeedSelectorSheet'
  /** Which card, or which bank. */
  | 'TransferAccountSelectorSheet'
  /** Which of the customer's own pockets. */
  | 'TransferSourceSelectorSheet'
  /** Into which of them, where the money stays with the customer's pockets. */
  | 'TransferDestinationSelectorSheet'
  | 'RecurringTransferDetailsSheet'
  | 'RecurringTransferFrequencySheet'
  | 'RecurringTransferDateSelectorSheet'
  | 'OtherTransferOptionsSheet';

/** A page of the sheet, under the name by which it is reported. */
export type SheetPage = {
  name: SheetPageName;
  params: { isRecurrent: boolean; transferType?: TransferType; closeOnSelect?: boolean };
};
