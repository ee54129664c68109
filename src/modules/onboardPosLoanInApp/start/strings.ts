import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanStartFailedTitle: 'We couldn’t start your application',
  posLoanStartNotFoundText:
    'We can’t find your loan yet. Try again in a moment, or go back to Grovane and start again there.',
  posLoanStartLateText: 'The lender is taking longer than usual. Please try again in a moment.',
});
