import { addStrings } from '@/core/strings/stringTable';

addStrings({
  existingAccountLinkedTitle: 'Your accounts are connected',
  existingAccountLinkedSubtitle:
    'You have a Tamlo account already, and the partner who sent you knows it now. There’s nothing more to do.',
  existingAccountNotLinkedTitle: 'We couldn’t confirm that your accounts are connected',
});
