import { addStrings } from '@/core/strings/stringTable';
import '@/components/posLoan/review/strings';

addStrings({
  posLoanOboardingKycReviewUpdateProfileHeader: 'Change your details in the Tamlo app',
  posLoanOboardingKycReviewUpdateProfileSubheader:
    'They come from your Tamlo account. Sign in to the app and open Profile, then come back to your order at Grovane.',

  posLoanPendingDecisionTitle: 'The lender needs more time',
  posLoanPendingDecisionText:
    'Your application is in, and nothing was borrowed yet. Check again in a moment, or come back to your order at Grovane later.',
  posLoanPendingDecisionCheck: 'Check again',
});
