import { addStrings } from '@/core/strings/stringTable';
import '@/components/posLoan/review/strings';

addStrings({
  posLoanOboardingKycReviewUpdateProfileHeader: 'Change your details in the Tamlo app',
  posLoanOboardingKycReviewUpdateProfileSubheader:
    'They come from your Tamlo account. Sign in to the app and open Profile. For your date of birth, SSN or ITIN, contact support there. Then come back to your order at Grovane.',

  posLoanPendingDecisionTitle: 'The lender needs more time',
  posLoanPendingDecisionText:
    'Your application is in, and nothing was borrowed yet. Check again in a moment, or come back to your order at Grovane later.',
  posLoanInDoubtTitle: 'We don’t know yet if you have your loan',
  posLoanInDoubtText:
    'We got no clear answer when you accepted it. Check again in a moment, before you apply again or pay another way.',
  posLoanPendingDecisionCheck: 'Check again',
});
