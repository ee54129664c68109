/*
 * Registers the customer-facing texts of the address dialogs under the keys by which they are
 * looked up. The work happens on import, so a module that shows these texts has to import this one
 * for its side effect.
 */
import { addStrings } from '@/core/strings/stringTable';

// The dialogs type their title keys as plain strings, so the compiler won't notice a key renamed
// here alone. Tests find dialogs and buttons by these exact words, curly apostrophes included, so
// a change of wording has to be made there too.
addStrings({
  addressValidationModalContinue: 'Use this address',
  addressValidationModalBackToEdit: 'Edit address',

  addressValidationUndeliverableAddressModalTitle: 'We can’t find this address',
  addressValidationPOBoxAddressModalTitle: 'This is a PO box',
  addressValidationCommercialAddressModalTitle: 'This is a business address',
  addressValidationCMRAModalTitle: 'This address belongs to a mail service',
  addressValidationPrivateMailboxModalTitle: 'This is a private mailbox',
  addressValidationMilitaryAddressModalTitle: 'This is a military address',
  invalidAddressModalHeader: 'We couldn’t confirm this address',

  addressValidationErrorModalSubtitleGeneric: 'Check it for typos, or enter another address.',
  addressValidationErrorModalSubtitleHome: 'Enter the street address where you live.',
  addressValidationWarnModalSubtitleGeneric: 'If it’s right, you can use it as it is.',
  errorUndeliverableAddressModalSubtitleMailing:
    'Mail wouldn’t reach you there. Check the address for typos, or enter another one.',
  warningUndeliverableAddressModalSubtitleMailing:
    'Mail may not reach you there. If the address is right, you can use it as it is.',

  confirmYourAddress: 'Is this your address?',
  verifiedAddress: 'Verified address',
  originalAddress: 'What you entered',
  editAddress: 'Edit address',
  useOriginalAddress: 'Use it as I entered it',
});
