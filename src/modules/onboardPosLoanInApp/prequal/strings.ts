import { addStrings } from '@/core/strings/stringTable';
import '@/components/onboarding/terms/strings';
import '@/components/posLoan/prequal/strings';
import '../strings';

/** For customers who ask in the app how much they could borrow. */
addStrings({
  posLoanPrequalDiscoverYourSpendingPower: 'See how much you could spend at Grovane',
  posLoanPrequalSeeIfYouQualify:
    'Find out in a minute what you could buy now and pay for later. Your credit score stays as it is.',
  posLoanPrequalCategorySuccessDisclosures:
    'Loans are made by Vostrel. What you’re offered depends on your credit and on what you buy.',
  posLoanPrequalVantuLicensesLabel: 'See our licenses',
  posLoanPrequalNotApplicationForCredit: 'This is not an application for credit.',

  posLoanPrequalSending: 'Asking the lender',
  posLoanPrequalEligibilityTitle: 'Check what you could borrow',
  posLoanPrequalEligibilitySubtitle:
    'We’ll ask the lender, Vostrel, using what we have on file about you. That doesn’t change your credit score.',
  posLoanPrequalEligibilityCheckConsent:
    'By tapping “${buttonText}”, you ask the lender how much you could borrow.',
  posLoanPrequalEligibilityCheckTermsAndConditionsPart1:
    'By tapping “${buttonText}”, you ask the lender how much you could borrow, and agree to the ',

  posLoanPrequalReviewTitle: 'What it would cost',
  posLoanPrequalReviewSubtitle:
    'These are examples. You choose an offer when you check out at Grovane.',
  posLoanOfferSelectionZeroInterest: 'No interest',
  posLoanOfferSelectionLowestMonthlyPayment: 'Lowest monthly payment',
  posLoanOfferSelectionLowestPayment: 'Lowest payments',
  posLoanOfferSelectionLowestInterest: 'Lowest interest',
  posLoanOfferSelectionInterestRow: 'Interest (${apr}% APR)',
  posLoanOfferSelectionPaymentRow: 'Total you’d pay',

  posLoanPrequalCategoryTitle: 'You could spend up to ${amount}',
  posLoanPrequalCategorySubtitle: 'Choose “Pay later” when you check out at Grovane.',
  posLoanPrequalCategoryAppliances: 'Appliances',
  posLoanPrequalCategoryAuto: 'Auto and tires',
  posLoanPrequalCategoryElectronics: 'Electronics',
  posLoanPrequalCategoryFurniture: 'Furniture',
  posLoanPrequalCategoryButton: 'See items',
  posLoanPrequalStartShopping: 'Start shopping',
  posLoanPrequalExploreOptions: 'See what it would cost',
});
