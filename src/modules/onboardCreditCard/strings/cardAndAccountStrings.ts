/** How the card is used and paid. */
export const cardAndAccountStrings = {
  creditCardOfferDisclosuresStandardProvisionsSectionTitleCashRewards: 'Standard provisions',
  creditCardOfferDisclosuresStandardProvisionsSectionTitleGrovaneSpend: 'Standard provisions',
  creditCardOfferDisclosuresStandardProvisionsSectionTitleCombo: 'Standard provisions',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccount:
    'Information about your card and account',
  creditCardOfferDisclosuresStandardProvisionsHowToUseYourAccountCard:
    'How to use your account and card',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountUseOfYourAccount:
    'Use of your account.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountUseOfYourAccountDescriptionCashRewards:
    'You may use your card for purchases wherever Mastercard is accepted, and for cash advances. Use it for personal and household purposes only.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountUseOfYourAccountDescriptionGrovaneSpend:
    'You may use your card for purchases at Grovane stores and on the Grovane web site. It can’t be used for cash advances. Use it for personal and household purposes only.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountUseOfYourAccountDescriptionCombo:
    'You may use your card for purchases wherever Mastercard is accepted, and for cash advances. Use it for personal and household purposes only.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountSpecialPromotions:
    'Special promotions.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountSpecialPromotionsDescription:
    'We may offer you other terms for some purchases. We tell you the terms, and when they end, together with the offer.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountYouPromiseToPay:
    'You promise to pay.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountYouPromiseToPayDescription:
    'You promise to pay for all credit that we extend to you, and for the interest, fees and charges on your account.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountCashAdvances:
    'Cash advances.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountCashAdvancesDescription:
    'Interest on a cash advance begins on the day of the transaction. There is no grace period.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountYourResponsibility:
    'Your responsibility.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountYourResponsibilityDescription:
    'You are responsible for your account, also when you let someone else use it. Tell us at once if your card is lost or stolen, or if someone used it without your permission.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountTransactionLimitsCashRewards:
    'Transaction limits.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountTransactionLimitsGrovaneSpend:
    'Purchase limits.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountTransactionLimitsCombo:
    'Transaction limits.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountTransactionLimitsDescriptionCashRewards:
    'To protect your account, we may limit how many transactions you make in a day and how high each can be.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountTransactionLimitsDescriptionGrovaneSpend:
    'To protect your account, we may limit how many purchases you make in a day and how high each can be.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountTransactionLimitsDescriptionCombo:
    'To protect your account, we may limit how many transactions you make in a day and how high each can be.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountCreditLimit:
    'Credit limit.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountCreditLimitDescriptionCashRewards:
    'We tell you your credit limit, and how much of it you can take as cash. We may change both. If a transaction goes over the limit, we may decline it.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountCreditLimitDescriptionGrovaneSpend:
    'We tell you your credit limit and may change it. If a purchase goes over the limit, we may decline it.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountCreditLimitDescriptionCombo:
    'We tell you your credit limit, and how much of it you can take as cash. We may change both. If a transaction goes over the limit, we may decline it.',
  creditCardOfferDisclosuresStandardProvisionsHowAndWhenToMakePayments:
    'How and when to make payments',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountWhenPaymentsAreDue:
    'When payments are due.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountWhenPaymentsAreDueDescription:
    'You must pay at least the minimum payment by 6 p.m. Eastern Time on the due date of your statement. Your due date is at least 25 days after the statement closes.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountPaymentOptions:
    'Payment options.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountPaymentOptionsDescription:
    'You can pay in the app, by phone or by mail. You can pay all you owe at any time, or any part of it, without a fee.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountHowToMakeAPayment:
    'How to make a payment.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountHowToMakeAPaymentDescription:
    'Pay in U.S. dollars from an account in the United States. We may accept a late or partial payment without giving up any of our rights.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountPaymentAllocation:
    'Payment allocation.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutCardAndAccountPaymentAllocationDescription:
    'We apply the minimum payment as we choose. What you pay above it goes to the balance with the highest APR first.',
};
