import { addStrings } from '@/core/strings/stringTable';

/** For whoever asks how much they could borrow, before they buy anything. */
addStrings({
  posLoanPrequalSuccessTitle: 'You’re prequalified for ${amount}',
  posLoanPrequalSuccessTitleWithoutAmount: 'You’re prequalified',
  posLoanPrequalSuccessSubtitle:
    'Try an amount to see what it would cost. You only choose an offer when you buy something.',
  posLoanPrequalAmountLabel: 'If you borrow',
  posLoanPrequalAmountRange: 'From ${minAmt} to ${maxAmt}',
  posLoanPrequalAmountMinErrorText: 'The smallest loan is ${minAmt}.',
  posLoanPrequalAmountMaxErrorText: 'You’re prequalified for up to ${maxAmt}.',
  posLoanPrequalOffersTitle: 'You could pay it back with',
  posLoanPrequalNoOffers: 'There are no offers for this amount',
  posLoanPrequalOffersFailed: 'We can’t show the offers for this amount',
  posLoanPrequalEligibleItemsButton: 'What you can buy with it',
  posLoanPrequalContinueButton: 'Continue',
  posLoanPercentApr: '${apr} APR',
  posLoanOfferSelectionDueTodayRow: 'Due today',

  posLoanPrequalPurchasePowerEyebrow: 'Your purchase power',
  posLoanPrequalPurchasePowerTitle: 'You have up to ${amount} to spend at Grovane',
  posLoanPrequalPurchasePowerSubtitle: 'Choose “Pay later” when you check out.',
  posLoanPrequalPurchasePowerDisclaimer:
    'This isn’t a loan yet. The lender decides when you check out, and some items can’t be paid for later.',
  posLoanPrequalPurchasePowerButton: 'Shop at Grovane',

  posLoanPrequalIncomeTitle: 'What do you earn in a month?',
  posLoanPrequalIncomeSubtitle:
    'The lender asks for it before deciding. Count all your income, before taxes.',
  posLoanPrequalIncomeLabel: 'Monthly income',
  posLoanPrequalIncomeMaxErrorText: 'Enter ${maxAmt} or less.',
  posLoanPrequalIncomeLearnMore: 'What counts as income?',
  posLoanPrequalIncomeCheckLearnMoreScreenTitle: 'What counts as income',
  posLoanPrequalIncomeCheckLearnMoreScreenBody:
    'Everything you get in a typical month, before taxes: your pay, what you earn on your own, benefits and pensions. Alimony and child support only count if you want them to. The lender asks so that you aren’t offered more than you can pay back.',

  posLoanOnboardingPrequalDeniedScreenTitle: 'We can’t prequalify you this time',
  posLoanOnboardingPrequalDeniedScreenSubtitle:
    'You’ll get an email that says why. You can still pay at Grovane another way.',

  posLoanPrequalCategoryEligibleItemsTitle: 'What you can buy',
  posLoanPrequalCategoryEligibleItemsDescription:
    'Most of what Grovane sells online and in its stores, such as:',
  posLoanPrequalCategoryEligibleItems1: 'Appliances',
  posLoanPrequalCategoryEligibleItems2: 'Auto parts and tires',
  posLoanPrequalCategoryEligibleItems3: 'Baby gear',
  posLoanPrequalCategoryEligibleItems4: 'Bikes and sports gear',
  posLoanPrequalCategoryEligibleItems5: 'Clothes and shoes',
  posLoanPrequalCategoryEligibleItems6: 'Computers and tablets',
  posLoanPrequalCategoryEligibleItems7: 'Furniture and mattresses',
  posLoanPrequalCategoryEligibleItems8: 'Home improvement and tools',
  posLoanPrequalCategoryEligibleItems9: 'Jewelry and watches',
  posLoanPrequalCategoryEligibleItems10: 'Patio and garden',
  posLoanPrequalCategoryEligibleItems11: 'Toys and video games',
  posLoanPrequalCategoryEligibleItems12: 'TVs, cameras and phones',
});
