/** The tables of the privacy policy. */
export const privacyPolicyStrings = {
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicy: 'Privacy policy',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFacts: 'Facts',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsDescription:
    'What does Ostrane do with your personal information?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhy: 'Why?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhyDescription:
    'Financial companies choose how they share your personal information. Federal law gives consumers the right to limit some but not all sharing, and requires us to tell you how we collect, share and protect it.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhat: 'What?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhatDescription1:
    'The information we collect and share depends on the product you have with us. It can include:',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhatDescription2:
    'Social Security number and income',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhatDescription3:
    'account balances and payment history',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsWhatDescription4:
    'credit history and credit scores',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsHow: 'How?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyFactsHowDescription:
    'All financial companies need to share customers’ personal information to run their everyday business. Here you see the reasons for which we share it, and whether you can limit this.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingTitle: 'To limit our sharing',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingDescription1:
    'Call the number on the back of your card.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingDescription2: 'Please note: ',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingDescription3:
    'If you are a new customer, we can begin sharing your information 30 days after we sent this notice. When you are no longer our customer, we continue to share it as described here. You can contact us at any time to limit our sharing.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingQuestions: 'Questions?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingQuestionsDescription:
    'Call the number on the back of your card.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoTitle: 'What we do',
};
