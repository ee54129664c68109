/*
 * Adds the texts of the card address pages to the string table on import, and brings in those of
 * address verification.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/core/forms/addressVerification/strings';

addStrings({
  addDebitCardButton: 'Add card',
  debitCardAddressHeader: 'What address does your bank have?',
  debitCardAddressSubheader: 'It has to match, or your bank may decline the card.',
  debitCardAddressLabel: 'Billing address',
  editDebitCardMailingAddressHeader: 'Your billing address',
  debitCardSelectAddressHeader: 'Is this your address?',
});
