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
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharing:
    'Reasons we can share your personal information',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingBusiness: 'To run our business',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingBusinessDescription:
    'Yes, and you can’t limit it. We process your transactions, maintain your account, answer courts and report to credit bureaus.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingMarketing:
    'To offer you our products',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingMarketingDescription:
    'Yes, and you can’t limit it.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingJointMarketing:
    'For joint marketing with other financial companies',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingJointMarketingDescription:
    'No, we don’t share it for this.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingAffiliates:
    'So that our affiliates know how creditworthy you are',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingAffiliatesDescription:
    'Yes, and you can limit it.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingAffiliatesMarketing:
    'So that our affiliates can offer you their products',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingAffiliatesMarketingDescription:
    'Yes, and you can limit it.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingNonaffiliates:
    'So that others can offer you their products',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicySharingNonaffiliatesDescription:
    'No, we don’t share it for this.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingTitle: 'To limit our sharing',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingDescription1:
    'Call Ostrane. The number is on the back of your card and on every statement.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingDescription2: 'Please note: ',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingDescription3:
    'If you are a new customer, we can begin sharing your information 30 days after we sent this notice. When you are no longer our customer, we continue to share it as described here. You can contact us at any time to limit our sharing.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingQuestions: 'Questions?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyStopSharingQuestionsDescription:
    'Call Ostrane. The number is on the back of your card and on every statement.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoTitle: 'What we do',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoProtect:
    'How do we protect your information?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoProtectDescription:
    'We use security measures that comply with federal law. These include computer safeguards and secured files and buildings.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoCollect: 'How do we collect it?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoCollectDescription:
    'For example when you apply for a card, use it or pay your bill. We also collect it from others, such as credit bureaus and affiliates.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoLimits:
    'Why can’t you limit all sharing?',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyWhatWeDoLimitsDescription:
    'Federal law gives you the right to limit only what affiliates learn of your creditworthiness and use to offer you products, and what others use to offer you theirs. State laws may give you more rights.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitions: 'Definitions',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitionsAffiliates: 'Affiliates',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitionsAffiliatesDescription:
    'Companies related by common ownership or control. They can be financial and nonfinancial companies.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitionsNonaffiliates: 'Nonaffiliates',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitionsNonaffiliatesDescription:
    'Companies not related by common ownership or control. Ostrane doesn’t share with them so that they can offer you products.',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitionsJointMarketing:
    'Joint marketing',
  creditCardOfferDisclosuresTamloRewardsTermsPrivacyPolicyDefinitionsJointMarketingDescription:
    'An agreement between financial companies that together offer you products. Ostrane has none.',
};
