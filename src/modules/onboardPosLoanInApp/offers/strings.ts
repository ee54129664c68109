import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanDisclosureFailedTitle: 'We couldn’t load what this offer costs',
  posLoanDisclosureFailedText: 'Please try again in a moment.',

  posLoanNotTakenTitle: 'You don’t have the loan yet',
  posLoanNotTakenText: 'Nothing was borrowed. Try again, or choose another way to pay.',
  posLoanAutopayTermsFailedText:
    'We couldn’t save your agreement to autopay. Nothing was borrowed. Try again, or turn autopay off.',
  posLoanMaybeTakenTitle: 'We’re not sure yet if you have the loan',
  posLoanMaybeTakenText:
    'The lender hasn’t answered yet. Try again in a moment: we’ll check first, and never take a second loan.',

  posLoanOnboardingCheckoutReadyButton: 'Back to my order',
  posLoanOnboardingPoweredByMasterCard: 'Your loan pays by a virtual Mastercard.',
});
