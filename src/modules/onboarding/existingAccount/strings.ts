/*
 * Registers the texts of the existing-account screens as a side effect of being imported, which is
 * why those screens import it by path alone. Each title that holds a first name has a counterpart
 * to use when the name isn't known.
 */
import { addStrings } from '@/core/strings/stringTable';

// Ordinary quotes keep ${firstName} as plain text, to be filled in when templateTs1 gets the name.
addStrings({
  existingAccountLinkedTitle: 'Your accounts are connected',
  existingAccountLinkedSubtitle:
    'You already have a Tamlo account, and it’s now connected to the partner who sent you. There’s nothing more to do.',
  shopperExistingAccountLinkedTitle: 'Your Tamlo account is ready for shopping at Grovane',
  shopperExistingAccountLinkedContinueText: 'Continue',
  associateExistingAccountLinkedTitle: 'You’re all set, ${firstName}!',
  associateExistingAccountLinkedSubtitle:
    'You already have a Tamlo account, and it’s now connected to Grovane. There’s nothing more to do.',
  associateExistingAccountLinkedContinueText: 'Got it',

  shopperExistingAccountLinkErrorTitle: '${firstName}, we couldn’t connect your accounts',
  shopperExistingAccountLinkErrorNoFirstNameTitle: 'We couldn’t connect your accounts',
  shopperExistingAccountLinkErrorSubtitle:
    'We couldn’t match what the partner told us to your Tamlo account. It works as before, and our support team can help you connect it.',
  existingAccountNotLinkedTitle: 'We couldn’t confirm that your accounts are connected',
});
