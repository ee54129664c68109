/*
 * Adds the English texts for choosing an offer, reviewing the loan, adding a debit card and
 * returning to checkout to the shared string table. The work happens on import, so a component
 * imports this module for its side effect before it looks up a key with templateTs1. The two other
 * string modules are loaded along with it in the same way.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';
import '@/domain/financialDevices/strings';

// The placeholders stand in plain quotes, so JavaScript leaves them as they are and templateTs1
// fills them from the object it is given; names such as amount and buttonText must match that
// object's keys. The terms are joined from pieces, and the spaces at their edges count: “agree to
// the ” + “credit agreement” + “ and the ” + “autopay agreement”. With autopay off the last two
// pieces drop out and the sentence still closes.
addStrings({
  posLoanOfferSelectionTitle: 'Choose how to pay it back',
  posLoanOfferSelectionSubtitle:
    'Your purchase at Grovane is ${amount}. You’ll see all the terms before you agree to anything.',
  posLoanOfferPayment: '${amount} ${cadence}',
  posLoanOfferNoInterest: 'No interest',
  posLoanOfferLowestInterest: 'Lowest interest',
  posLoanOfferLowestPayment: 'Lowest payments',
  posLoanOfferDueToday: 'Due today',
  posLoanOfferTotal: 'Total you pay',
  posLoanOfferNone: 'There are no offers right now',
  posLoanOfferNoneText: 'Nothing was borrowed. You can still pay at Grovane another way.',

  posLoanReviewTitle: 'Review your loan',
  amount: 'Amount',
  posLoanAprLabel: 'Annual percentage rate (APR)',
  interest: 'Interest',
  posLoanReviewSchedule: 'Payments',
  posLoanReviewDownPayment: 'Today, as a down payment',
  posLoanReviewEachPayment: 'Each payment',
  paymentMethod: 'Payment method',
  posLoanPaymentMethodButton: 'Choose how to pay',
  posLoanOnboardingReviewTermsAndConditionsVostrel:
    'Vostrel lends you the money. With autopay on, it takes each payment on the day it’s due.',
  posLoanReviewAutopayOffTitle: 'Pay without autopay?',
  posLoanReviewAutopayOffText:
    'You’d make each payment yourself by its due date. You can turn autopay on again later.',
  posLoanReviewTruthInLending: 'Truth in lending disclosure',
  posLoanReviewTermsStart: 'By tapping “${buttonText}” you take this loan and agree to the ',
  posLoanReviewCreditAgreement: 'credit agreement',
  posLoanReviewTermsAutopay: ' and the ',
  posLoanReviewAutopayAgreement: 'autopay agreement',
  posLoanReviewDisclosureRead: 'I’ve read what the loan costs and the credit agreement',
  posLoanReviewAccept: 'Accept loan',
  posLoanOnboardingAddDebitCardHeader: 'Add a debit card',
  posLoanOnboardingAddDebitCardSubHeader: 'Use a card in your name. ${dueText}',
  posLoanOnboardingAmountDueToday: 'It pays ${paymentAmount} today, once you accept the loan.',
  posLoanOnboardingNothingDueToday: 'Nothing is due today.',
  posLoanOnboardingAddDebitCardButton: 'Add card',
  onboardingDownpaymentDebitDeclinedTitle: 'Your bank declined the card',
  onboardingDownpaymentDebitDeclinedSubtitle:
    'It didn’t pay the ${amount} due today. You weren’t charged, and your offer still stands.',
  onboardingDownpaymentDebitDeclinedEnterNew: 'Use another card',
  onboardingDownpaymentDebitDeclinedTryAgain: 'Try this card again',

  posLoanOnboardingCheckoutReadyHeader: 'Your loan is ready',
  posLoanOnboardingCheckoutReadySubheader:
    'Go back to Grovane and place your order. The loan pays for it.',
  posLoanReviewAcceptAndPay: 'Accept and pay ${amount} today',
});
