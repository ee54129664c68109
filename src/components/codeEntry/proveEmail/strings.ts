import { addStrings } from '@/core/strings/stringTable';

addStrings({
  proveEmailTitle: 'Your email has an account',
  proveEmailSubtitle: 'To go on with it, enter the six digits we just sent to ${email}.',
});
