import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingAddressVerifyError:
    'We couldn’t find that address. Check it for typos and enter it again.',
});
