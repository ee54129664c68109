/*
 * Registers the titles of the account activity screens when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  pocketTransactionsTitle: 'Activity',
  transactionDetailsTitle: 'Details',
});
