/** What else the card agreement settles: the customer’s data, the account, the agreement, disputes. */
export const agreementStrings = {
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYou: 'Information about you',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouUsingYourInfo:
    'Using and sharing your information.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouUsingYourInfoDescription:
    'When you applied, you gave us information that we may share with Tamlo and its affiliates. Our privacy policy says how we and they use it.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouAddressPhoneChange:
    'Changes of address or phone number.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouAddressPhoneChangeDescription:
    'Tell us at once if your address, email address or phone number changes.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouConsentToCommunications:
    'Consent to communications.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouConsentToCommunicationsDescription:
    'We may contact you about your account by mail, phone, email and text message, also with automatic dialing and recorded messages. You can tell us not to call a number.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouTelephoneMonitoring:
    'Telephone monitoring.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutYouTelephoneMonitoringDescription:
    'We may listen to and record calls between you and us, to improve our service and to protect you.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccount:
    'Important information about your account',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountClosingYourAccount:
    'Closing your account.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountClosingYourAccountDescription:
    'You may close your account at any time by telling us. We may close it or limit its use for any reason the law allows. You still owe the balance.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountCollectionCosts:
    'Collection costs.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountCollectionCostsDescription:
    'If we ask a lawyer who isn’t our employee to collect what you owe, we may charge you the costs, as far as the law allows.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountCreditBureauReporting:
    'Credit bureau reporting.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountCreditBureauReportingDescription:
    'We may report information about your account to credit bureaus. Late or missed payments may show in your credit report. If something in it is wrong, tell us.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountDefault:
    'Default.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountDefaultDescription:
    'You are in default if you don’t pay the minimum payment on time or break another promise of the agreement. We may then close your account and ask for the whole balance, as far as the law allows.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountDisputedAmounts:
    'Disputed amounts. Send us a payment marked “paid in full” only to the address for disputed payments that your statement names.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountUnauthorizedUse:
    'Unauthorized use.',
  creditCardOfferDisclosuresStandardProvisionsImportantInformationAboutYourAccountUnauthorizedUseDescription:
    'If your card is lost or stolen, or used without your permission, call us right away. You will not be liable for unauthorized use.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreement:
    'Information about this agreement',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementAssignment: 'Assignment.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementAssignmentDescription:
    'We may sell or transfer your account. Whoever takes it over has our rights under the agreement. You may not transfer your account.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementTamloAccount:
    'Your Tamlo account.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementTamloAccountDescriptionCashRewards:
    'You see and manage your Tamlo Cash Rewards Card in the Tamlo app. If you close your Tamlo account, your card account stays open and you can manage it with Ostrane.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementTamloAccountDescriptionGrovaneSpend:
    'You see and manage your Tamlo Grovane Spend Card in the Tamlo app. If you close your Tamlo account, your card account stays open and you can manage it with Ostrane.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementTamloAccountDescriptionCombo:
    'You see and manage your card in the Tamlo app. If you close your Tamlo account, your card account stays open and you can manage it with Ostrane.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementEnforceability:
    'Enforceability.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementEnforceabilityDescription:
    'If a part of the agreement can’t be enforced, the rest of it stays in force.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementGoverningLaw:
    'Governing law.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementGoverningLawDescription:
    'The agreement and your account are governed by federal law and, where state law applies, by the law of Utah.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementWaiver: 'Waiver.',
  creditCardOfferDisclosuresStandardProvisionsInformationAboutAgreementWaiverDescription:
    'We may delay using a right or give it up in one case without losing it for later.',
  creditCardOfferDisclosuresStandardProvisionsResolvingADispute:
    'Resolving a dispute with arbitration',
  creditCardOfferDisclosuresStandardProvisionsResolvingADisputeDescription:
    'Please read this section carefully. If you don’t reject it, you and we may have a claim decided by an arbitrator, without a judge, a jury or a class action.',
  creditCardOfferDisclosuresStandardProvisionsResolvingADisputeClaimsAndParties:
    'Claims and parties.',
  creditCardOfferDisclosuresStandardProvisionsResolvingADisputeClaimsAndPartiesDescription:
    'This section covers claims between you and us, our affiliates or Tamlo that relate to your account. Claims that a small claims court can decide stay there if you or we prefer.',
  creditCardOfferDisclosuresStandardProvisionsResolvingADisputeHowToReject:
    'How to reject this section.',
  creditCardOfferDisclosuresStandardProvisionsResolvingADisputeHowToRejectDescription:
    'Write to us within 60 days after you open your account, with your name, address and account number, and say that you reject arbitration. Nothing else in your agreement changes.',
};
