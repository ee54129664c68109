import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanStartFailedTitle: 'We couldn’t start your application',
});
