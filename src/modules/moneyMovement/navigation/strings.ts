/*
 * Adds titles for the money-moving screens to the string table when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferDefaultTransferTitle: 'Transfer',
  transferMoneyScreenTitle: 'Move money',
  addMoneyScreenTitle: 'Add money',
  recurringTransferScreenTitle: 'Recurring transfer',
});
