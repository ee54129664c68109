/** Rates and fees of the offer, and the notices that go with an application. */
export const ratesTableStrings = {
  creditCardOfferDisclosuresRatesTableSectionTitleCashRewards:
    'Rates and fees of the Tamlo Cash Rewards Card',
  creditCardOfferDisclosuresRatesTableSectionTitleGrovaneSpend:
    'Rates and fees of the Tamlo Grovane Spend Card',
  creditCardOfferDisclosuresRatesTableSectionTitleCombo: 'Rates and fees of both cards',
  creditCardOfferDisclosuresRatesTableInterest: 'Interest rates and interest charges',
  creditCardOfferDisclosuresRatesTablePurchaseApr: 'Annual percentage rate (APR) for purchases',
  creditCardOfferDisclosuresRatesTableCashAdvanceApr: 'APR for cash advances',
  creditCardOfferDisclosuresRatesTablePayingInterest: 'Paying interest',
  creditCardOfferDisclosuresRatesTablePayingInterestDescriptionCashRewards:
    'Your due date is at least 25 days after the close of each billing cycle. We won’t charge you interest on purchases if you pay your entire balance by the due date each month. Interest on cash advances begins on the day of the transaction.',
  creditCardOfferDisclosuresRatesTablePayingInterestDescriptionGrovaneSpend:
    'Your due date is at least 25 days after the close of each billing cycle. We won’t charge you interest on purchases if you pay your entire balance by the due date each month.',
  creditCardOfferDisclosuresRatesTablePayingInterestDescriptionCombo:
    'Your due date is at least 25 days after the close of each billing cycle. We won’t charge you interest on purchases if you pay your entire balance by the due date each month. Interest on cash advances begins on the day of the transaction.',
  creditCardOfferDisclosuresRatesTableTips: 'Credit card tips',
  creditCardOfferDisclosuresRatesTableTipsDescription:
    'To learn more about what to consider when you apply for or use a credit card, visit the Consumer Financial Protection Bureau at ',
  creditCardOfferDisclosuresRatesTableTipsLink: 'consumerfinance.gov',
  creditCardOfferDisclosuresRatesTableFees: 'Fees',
  creditCardOfferDisclosuresRatesTableNoFee: 'None',
  creditCardOfferDisclosuresRatesTableAnnualFee: 'Annual fee',
  creditCardOfferDisclosuresRatesTableCashAdvanceFee: 'Cash advance',
  creditCardOfferDisclosuresRatesTableForeignTransactionFee: 'Foreign transaction',
  creditCardOfferDisclosuresRatesTableLatePaymentFee: 'Late payment',
  creditCardOfferDisclosuresRatesTableLatePaymentFeeDescription: 'Up to $40',
  creditCardOfferDisclosuresRatesTableReturnedPaymentFee: 'Returned payment',
  creditCardOfferDisclosuresRatesTableReturnedPaymentFeeDescription: 'Up to $40',
  creditCardOfferDisclosuresRatesTableCashRewards: 'Tamlo Cash Rewards Card',
  creditCardOfferDisclosuresRatesTableGrovaneSpend: 'Tamlo Grovane Spend Card',
  creditCardOfferDisclosuresRatesTableAccountType1:
    'for account type 1, based on your creditworthiness, or',
  creditCardOfferDisclosuresRatesTableAccountType2:
    'for account type 2, based on your creditworthiness.',
  creditCardOfferDisclosuresRatesTableCashAdvanceDescription:
    'Either ${minCashAdvance} or ${minCashAdvancePercentage} of the amount of each cash advance, whichever is greater.',
  creditCardOfferDisclosuresRatesTableHowWeCalculateBalance: 'How we will calculate your balance',
  creditCardOfferDisclosuresRatesTableHowWeCalculateBalanceDescription:
    'We use a method called “daily balance (including new transactions)”. Your account agreement explains it in full.',
  creditCardOfferDisclosuresRatesTableBillingRights: 'Billing rights',
  creditCardOfferDisclosuresRatesTableBillingRightsDescription:
    'Your account agreement tells you which rights you have to dispute transactions, and how to exercise them.',
  creditCardOfferDisclosuresRatesTableAprWillVaryDisclosure:
    'Your APRs vary with the market, based on the U.S. Prime Rate. They will never be higher than ${maxApr}.',
  creditCardOfferDisclosuresRatesTableOstranePremierWorldMastercardDisclosureTitle:
    'If you are approved for a Mastercard account',
  creditCardOfferDisclosuresRatesTableOstranePremierWorldMastercardDisclosureDescription:
    'We decide from your application and your credit report which of our Mastercard accounts we can offer you.',
  creditCardOfferDisclosuresRatesTableOstranePremierWorldMastercardDisclosureDescription2:
    'The benefits of the card network depend on the kind of Mastercard you receive. A guide to them comes with your card.',
  creditCardOfferDisclosuresRatesTableOstranePremierWorldMastercardDisclosureDescription3:
    'For purchases in another currency the network sets the exchange rate, which may differ from the rate on the day of your purchase.',
  creditCardOfferDisclosuresRatesTableStateNotices: 'State notices',
  creditCardOfferDisclosuresRatesTableCaliforniaResidents: 'California residents:',
  creditCardOfferDisclosuresRatesTableCaliforniaResidentsDescription:
    'If you are married, you may apply for a separate account.',
  creditCardOfferDisclosuresRatesTableNewYorkResidents: 'New York residents:',
  creditCardOfferDisclosuresRatesTableNewYorkResidentsDescription:
    'We may ask for a consumer credit report in connection with this application and with later updates, renewals or extensions of credit. If you ask us, we will tell you whether a report was requested and from which agency. The New York State Department of Financial Services publishes a comparison of credit card rates, fees and grace periods.',
  creditCardOfferDisclosuresRatesTableOhioResidents: 'Ohio residents:',
  creditCardOfferDisclosuresRatesTableOhioResidentsDescription:
    'The Ohio laws against discrimination require that all creditors make credit equally available to all creditworthy customers, and that credit reporting agencies maintain separate credit histories on each individual upon request. The Ohio Civil Rights Commission administers compliance with this law.',
  creditCardOfferDisclosuresRatesTableWisconsinResidents: 'Wisconsin residents:',
  creditCardOfferDisclosuresRatesTableWisconsinResidentsDescription1:
    'No agreement, court order or individual statement about marital property will affect our rights unless you give us a copy of it, or we know of it, before we grant credit. ',
  creditCardOfferDisclosuresRatesTableWisconsinResidentsDescription2:
    'If you are married, tell us the name and address of your spouse when you apply.',
};
