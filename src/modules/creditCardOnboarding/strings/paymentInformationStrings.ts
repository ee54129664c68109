/** Headings of the payment information. */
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
};
