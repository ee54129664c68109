/** How interest, fees and the minimum payment are worked out. */
export const paymentInformationStrings = {
  creditCardOfferDisclosuresPaymentInformationSectionTitleCashRewards:
    'Rates, fees and payment information',
  creditCardOfferDisclosuresPaymentInformationSectionTitleGrovaneSpend:
    'Rates, fees and payment information',
  creditCardOfferDisclosuresPaymentInformationSectionTitleCombo:
    'Rates, fees and payment information',
  creditCardOfferDisclosuresPaymentInformationSectionTitleCombo1:
    'If you receive the Tamlo Cash Rewards Card',
  creditCardOfferDisclosuresPaymentInformationSectionTitleCombo2:
    'If you receive the Tamlo Grovane Spend Card',

  creditCardOfferDisclosuresPaymentInformationInterest: 'How interest works',
  creditCardOfferDisclosuresPaymentInformationInterestBegins: 'When it begins',
  creditCardOfferDisclosuresPaymentInformationInterestBeginsDescriptionCashRewards:
    'For purchases on the day of the purchase, and for cash advances on the day of the advance.',
  creditCardOfferDisclosuresPaymentInformationInterestBeginsDescriptionGrovaneSpend:
    'On the day of the purchase.',
  creditCardOfferDisclosuresPaymentInformationInterestBeginsDescriptionCombo:
    'For purchases on the day of the purchase, and for cash advances on the day of the advance.',
  creditCardOfferDisclosuresPaymentInformationInterestAvoided: 'How to avoid it',
  creditCardOfferDisclosuresPaymentInformationInterestAvoidedDescription:
    'Pay your whole statement balance by its due date each month. Then your purchases cost no interest.',
  creditCardOfferDisclosuresPaymentInformationInterestAmount: 'How much it is',
  creditCardOfferDisclosuresPaymentInformationInterestAmountDescription:
    'Each day we multiply what you owe by the daily rate, which is your APR divided by 365. Your statement shows the sum of these days.',

  creditCardOfferDisclosuresPaymentInformationFees: 'How fees work',
  creditCardOfferDisclosuresPaymentInformationFeesLatePayment: 'Late payment',
  creditCardOfferDisclosuresPaymentInformationFeesLatePaymentDescription:
    'We charge this fee when your minimum payment hasn’t reached us by its due date. It is never higher than the payment that was due.',
  creditCardOfferDisclosuresPaymentInformationFeesReturnedPayment: 'Returned payment',
  creditCardOfferDisclosuresPaymentInformationFeesReturnedPaymentDescription:
    'We charge this fee when your bank doesn’t honor a payment. You pay it once, even if we try again.',
  creditCardOfferDisclosuresPaymentInformationFeesCashAdvance: 'Cash advance',
  creditCardOfferDisclosuresPaymentInformationFeesCashAdvanceDescription:
    'We add this fee to what you owe on the day of the advance.',

  creditCardOfferDisclosuresPaymentInformationMinimumPayment: 'Your minimum payment',
  creditCardOfferDisclosuresPaymentInformationMinimumPaymentDescription:
    'Each month you pay at least the greater of these two, and whatever is past due:',
  creditCardOfferDisclosuresPaymentInformationMinimumPaymentDescription1:
    '$25, or your whole balance if it is less',
  creditCardOfferDisclosuresPaymentInformationMinimumPaymentDescription2:
    '1% of your balance, with the interest and fees of that month',
  creditCardOfferDisclosuresPaymentInformationMinimumPaymentNote:
    'If you pay only the minimum, you pay more interest and it takes you longer to pay off your balance.',
};
