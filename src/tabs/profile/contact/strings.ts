/*
 * Adds the texts of the contact screens to the shared string table. It works by side effect, so
 * users import it without a name, and it pulls in the texts for a new email as well.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/components/newEmail/strings';

// The disclaimer ends in a space, so text joined to it needs none.
addStrings({
  profilePhoneNumberUpdate: 'What’s your new phone number?',
  phonePlaceholder: 'Phone number',
  phoneNumberDisclaimerText:
    'By continuing, you agree to get a text message at this number. Message and data rates may apply. See our ',
  phoneNumberAgreementText: 'Terms of Service',
  phoneNumberTakenErrorText: 'Another account uses this number. Enter a different one.',
  contactCodeSubtitle: 'It has six digits and may take a minute to arrive.',
  contactPasscodeConfirmed: 'Passcode confirmed. Continue to get a new code.',
  phoneNumberUpdated: 'Your phone number is updated',
  contactChangeThing: 'your details',
  contactChangeFailedHeader: 'We couldn’t finish this change',
  contactChangeFailedSubheader:
    'Your details show what we have on file now. If they haven’t changed, try again.',
});
