import { addStrings } from '@/core/strings/stringTable';

addStrings({
  signUpPhoneSubtitle: 'We’ll text you a code to get started.',
  accountRecoveryCodeTitle: 'You already have an account',
  accountRecoveryCodeSubtitle:
    'Your details match it. To get back in, enter the six digits we sent to ${email}.',
});
