import { addStrings } from '@/core/strings/stringTable';

addStrings({
  passwordlessEmailTitle: 'What’s your new email address?',
  profileEditEmailHelperText: 'We’ll email you a code to make sure it’s yours.',

  newEmailCodeHelp: 'It has six digits and may take a minute to arrive.',
  newEmailUnconfirmedHeader: 'We couldn’t confirm your email yet',
  newEmailUnconfirmedText: 'Your code was right. Try again in a moment.',
  newEmailRefusedHeader: 'We can’t confirm this email',
  newEmailRefusedText: 'Try again later, or use a different address.',

  enrollmentConstraintViolationErrorText: 'Another account uses this email. Enter a different one.',
  passwordlessCodeTitle: 'Enter the code we sent to ${verificationField}',
  emailUpdated: 'Your email is updated',
  profileChangeDeniedHeaderText: 'We can’t make this change',
  profileChangeDeniedSubtext:
    'Your details stay as they were, to keep your account safe. Our support team can tell you more.',
});
