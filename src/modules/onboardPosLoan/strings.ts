import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingAddressVerifyError:
    'We couldn’t find that address. Check it for typos and enter it again.',
  posLoanOnboardingGenericHeaderTitle: 'Pay later',
  posLoanOnboardingGenericHeaderSubtitle: 'with',
  posLoanUnreachedTitle: 'We couldn’t reach the lender',
  posLoanUnreachedText: 'Please check again in a moment.',
  posLoanNotLentTitle: 'You don’t have the loan yet',
  posLoanNotLentText: 'Nothing was borrowed, and your offers still stand. Please choose again.',
  posLoanOnboardingWaitingText: 'Waiting for the lender’s answer',
});
