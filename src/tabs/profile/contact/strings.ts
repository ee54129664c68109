import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profilePhoneNumberUpdate: 'What’s your new phone number?',
  phonePlaceholder: 'Phone number',
  phoneNumberDisclaimerText:
    'By continuing, you agree to get a text message at this number. Message and data rates may apply. See our ',
  phoneNumberAgreementText: 'Terms of Service',
  enrollmentConstraintViolationErrorText: 'Another account uses this email. Enter a different one.',
  phoneNumberTakenErrorText: 'Another account uses this number. Enter a different one.',
  passwordlessCodeTitle: 'Enter the code we sent to ${verificationField}',
  contactCodeSubtitle: 'It has six digits and may take a minute to arrive.',
  emailUpdated: 'Your email is updated',
  phoneNumberUpdated: 'Your phone number is updated',
  contactChangeThing: 'your details',
  contactChangeFailedHeader: 'We couldn’t finish this change',
  contactChangeFailedSubheader:
    'Your details show what we have on file now. If they haven’t changed, try again.',
  profileChangeDeniedHeaderText: 'We can’t make this change',
  profileChangeDeniedSubtext:
    'Your details stay as they were, to keep your account safe. Our support team can tell you more.',
});
