/** Notices for the military and for residents of some states, and the signature. */
export const otherInformationStrings = {
  creditCardOfferDisclosuresOtherInformationSectionTitleCashRewards: 'Other important information',
  creditCardOfferDisclosuresOtherInformationSectionTitleGrovaneSpend: 'Other important information',
  creditCardOfferDisclosuresOtherInformationSectionTitleCombo: 'Other important information',
  creditCardOfferDisclosuresOtherInformationNoticeForActiveDutyMilitaryTitle:
    'Notice for active duty military members and their dependents.',
  creditCardOfferDisclosuresOtherInformationNoticeForActiveDutyMilitaryDescription:
    'Federal law gives members of the Armed Forces and their dependents important protections relating to extensions of consumer credit. The following applies to you while you are covered:',
  creditCardOfferDisclosuresOtherInformationNoticeForActiveDutyMilitaryDescription1:
    'The cost of your credit may in general not exceed an annual percentage rate of 36 percent. This rate includes credit insurance premiums, fees for products sold with the credit, application fees and most participation fees.',
  creditCardOfferDisclosuresOtherInformationNoticeForActiveDutyMilitaryDescription2:
    'The section about arbitration doesn’t apply to you.',
  creditCardOfferDisclosuresOtherInformationNoticeForActiveDutyMilitaryDescription3:
    'To hear these protections and a description of your payment obligation, call the number on the back of your card.',
  creditCardOfferDisclosuresOtherInformationStateNotices: 'State notices',
  creditCardOfferDisclosuresOtherInformationStateNoticesNewJerseyResidents: 'New Jersey residents:',
  creditCardOfferDisclosuresOtherInformationStateNoticesNewJerseyResidentsDescription:
    'Because certain provisions of the agreement are subject to applicable law, they may be void, unenforceable or inapplicable in some jurisdictions. None of them is void, unenforceable or inapplicable in New Jersey.',
  creditCardOfferDisclosuresOtherInformationStateNoticesTennesseeResidents: 'Tennessee residents:',
  creditCardOfferDisclosuresOtherInformationStateNoticesTennesseeResidentsDescription:
    'You must be 18 or older to enter into the agreement.',
  creditCardOfferDisclosuresOtherInformationStateNoticesWisconsinResidents: 'Wisconsin residents:',
  creditCardOfferDisclosuresOtherInformationStateNoticesWisconsinResidentsDescription:
    'If you are married, your spouse may receive a notice that credit was extended to you. ',
  creditCardOfferDisclosuresOtherInformationStateNoticesWisconsinResidentsDescription2:
    'The obligation is incurred in the interest of your marriage or family.',
  creditCardOfferDisclosuresOtherInformationSignatureDescription:
    'Your signature on the application, or your use of the card, stands for your signature on the agreement. We have signed it as follows:',
  creditCardOfferDisclosuresOtherInformationSignatureDescription2:
    'For Ostrane, issuer of the card',
  creditCardOfferDisclosuresOtherInformationBillingRightsSummary:
    'Your billing rights: keep this for future use',
  creditCardOfferDisclosuresOtherInformationBillingRightsSummaryDescription1:
    'If you think there is a mistake on your statement, write to us within 60 days after the error appeared, with your name, account number, the amount and what you believe is wrong.',
  creditCardOfferDisclosuresOtherInformationBillingRightsSummaryDescription2:
    'While we look into it, you don’t have to pay the amount in question, and we can’t report you as late on it. You still have to pay the rest of your balance.',
  creditCardOfferDisclosuresOtherInformationBillingRightsSummaryDescription3:
    'If you are dissatisfied with something you bought with your card and have tried to settle it with the seller, you may not have to pay what remains due on it.',
};
