/*
 * Registers the success sheet's texts in the shared string table as a side effect of the import.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  ddaCrossSellSuccessSheetTitle: 'Your account is open',
  ddaCrossSellSuccessSheetSubtitle:
    'Add money from a debit card, and it’s there in minutes. Then your first cash back can come.',
  ddaCrossSellSuccessSheetConfirm: 'Add money',
  ddaCrossSellSuccessSheetCancel: 'Not now',
});
