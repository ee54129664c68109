import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingAddressVerifyError:
    'We couldn’t find that address. Check it for typos and enter it again.',
  posLoanOnboardingGenericHeaderTitle: 'Pay later',
  posLoanOnboardingGenericHeaderSubtitle: 'with',
  posLoanOnboardingWaitingText: 'Waiting for the lender’s answer',
});
