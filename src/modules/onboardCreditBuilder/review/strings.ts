/*
 * Puts the texts of the review, of its refusals and of the success dialog into the shared string
 * table. Loading the module is what adds them, so files that look these keys up import it for that
 * effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';

// `${count}` and `${buttonText}` stand in plain quotes, so JavaScript leaves them as they are and
// `templateTs1` gets their values as its second argument. The parts of the terms have no spaces at
// their ends, since the component puts those around the links; `, the` begins with its comma
// because it follows a link directly.
addStrings({
  creditBuilderReviewTitle: 'You’re approved',
  creditBuilderReviewSubtitle: 'What it costs, and what you get back',
  creditBuilderReviewMonthly: 'Each month',
  creditBuilderReviewPayments: '${count} payments',
  creditBuilderReviewFees: 'Interest and fees',
  creditBuilderReviewFirst: 'First payment',
  creditBuilderReviewBack: 'You get back at the end',
  creditBuilderReviewToday: 'Nothing is charged today.',
  creditBuilderReviewAutopayOn: 'We take each payment on its due date',
  creditBuilderReviewAutopayOff: 'You make each payment yourself. We’ll remind you.',
  creditBuilderReviewButton: 'Open my account',
  creditBuilderReviewLoadFailed: 'We couldn’t load your offer',
  creditBuilderReviewOpening: 'Opening your account',

  creditBuilderOnboardingPaymentReviewTermsV4Part1: 'By tapping “${buttonText}”, you agree to the',
  creditBuilderOnboardingPaymentReviewTermsV4Part2: ', the',
  creditBuilderOnboardingPaymentReviewTermsV4Part3: 'and the',
  creditBuilderOnboardingPaymentReviewTermsV2Part1: 'By tapping “${buttonText}”, you agree to the',
  creditBuilderTilTermsEnd: 'and the',
  tilLoanAgreementV2: 'loan agreement',
  tilCreditBuilderDepositAgreement: 'Credit Builder deposit agreement',

  creditBuilderReviewRefusedTitle: 'Your account isn’t open yet',
  creditBuilderReviewTermsRefusedText:
    'We couldn’t save your agreement to the terms. Nothing was charged. Please try again.',
  creditBuilderReviewRefusedText:
    'Nothing was charged. Try again, or choose another account to pay from.',
  creditBuilderReviewUnknownText:
    'We don’t know yet if your account is open. Nothing was charged. Try again in a moment: we’ll check first, and never open a second one.',

  creditBuilderOnboardingSuccessTitle: 'Your Credit Builder account is open',
  creditBuilderOnboardingSuccessText: 'Each on-time payment builds your credit history.',
});
