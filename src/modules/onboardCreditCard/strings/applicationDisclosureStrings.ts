/** What an applicant agrees to. */
export const applicationDisclosureStrings = {
  creditCardOfferDisclosuresRatesTableApplicationDisclosures: 'Application disclosures',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescriptionCashRewards:
    'By applying for the Tamlo Cash Rewards Card you confirm the following:',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescriptionGrovaneSpend:
    'By applying for the Tamlo Grovane Spend Card you confirm the following:',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescriptionCombo:
    'By applying for the Tamlo Cash Rewards Card or the Tamlo Grovane Spend Card you confirm the following:',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription1CashRewards:
    'You are applying to Ostrane, which issues the Tamlo Cash Rewards Card and decides on your application.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription1GrovaneSpend:
    'You are applying to Ostrane, which issues the Tamlo Grovane Spend Card and decides on your application.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription1Combo:
    'You are applying to Ostrane, which issues both cards and decides which of them it can offer you.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription2:
    'You are at least 18 years old and live in the United States.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription3:
    'What you tell us is true and complete, and we may check it.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription4:
    'We may ask for credit reports about you to decide on your application, and later to review and service your account.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription5:
    'We may share what we learn about you and your account with Tamlo, so that it can show the card in the app.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription6:
    'Your credit limit depends on your income, your debts and your credit history. You learn it before you use the card.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription7a:
    'To help the government fight the funding of terrorism and money laundering, ',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription7b:
    'federal law requires all financial institutions to obtain, verify and record information that identifies each person who opens an account. ',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresDescription7c:
    'So we ask for your name, address, date of birth and tax identification number, and may ask to see a document that identifies you.',
  creditCardOfferDisclosuresRatesTableApplicationDisclosuresFooter:
    'The rates, fees and terms shown here are accurate today and may change later, as your account agreement says.',
};
