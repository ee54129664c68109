/** How points are earned, in running text. */
export const rewardsTermsStrings = {
  creditCardOfferDisclosuresTamloRewardsTermsSectionTitle: 'Tamlo rewards terms',
  creditCardOfferDisclosuresTamloRewardsTermsDescription1: 'You earn points ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription2: 'on purchases you make with your card, ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription3: 'less returns and credits. ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription4: 'Cash advances, ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription5: 'fees ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription6: 'and interest ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription7: 'earn no points. ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription8:
    'Points appear in the app once a purchase has posted, ',
  creditCardOfferDisclosuresTamloRewardsTermsDescription9:
    'and they don’t expire while your account is open.',
  creditCardOfferDisclosuresTamloRewardsTermsTamloGrovaneSpendCard: 'Tamlo Grovane Spend Card.',
  creditCardOfferDisclosuresTamloRewardsTermsTamloGrovaneSpendCardDescription:
    'You earn points on purchases at Grovane only.',
  creditCardOfferDisclosuresTamloRewardsTermsTamloCash: 'Tamlo Cash.',
  creditCardOfferDisclosuresTamloRewardsTermsTamloCashDescription:
    'You can redeem points into your Tamlo Cash account. 100 points are worth 1 dollar.',
  creditCardOfferDisclosuresTamloRewardsTermsGrovanePurchases: 'Grovane purchases.',
  creditCardOfferDisclosuresTamloRewardsTermsGrovanePurchasesDescription1:
    'These are purchases in Grovane stores in the United States, on the Grovane web site and in the Grovane app.',
  creditCardOfferDisclosuresTamloRewardsTermsGrovanePurchasesDescription2:
    'Gift cards, money services and purchases from other sellers on the web site don’t count.',
  creditCardOfferDisclosuresTamloRewardsTermsCashBackAtGrovaneWithTamloCashPlus:
    'Cash back at Grovane.',
  creditCardOfferDisclosuresTamloRewardsTermsCashBackAtGrovaneWithTamloCashPlusDescription:
    'You earn 3% at Grovane and 1.5% everywhere else.',
  creditCardOfferDisclosuresTamloRewardsTermsCashBackAtGrovaneWithGrovanePlus:
    'Cash back at Grovane with Grovane Plus.',
  creditCardOfferDisclosuresTamloRewardsTermsCashBackAtGrovaneWithGrovanePlusDescription1:
    'You earn 5% at Grovane while you are a paying member of Grovane Plus.',
  creditCardOfferDisclosuresTamloRewardsTermsCashBackAtGrovaneWithGrovanePlusDescription2:
    'Link your membership in the app to earn this rate.',
  creditCardOfferDisclosuresTamloRewardsTermsCashBackAtGrovaneWithGrovanePlusDescription3:
    'A free trial of the membership doesn’t count.',
  creditCardOfferDisclosuresTamloRewardsTermsFinalDisclosureCashRewards:
    'Tamlo Cash Rewards Card: if you think that someone applied for this card in your name, report it at ',
  creditCardOfferDisclosuresTamloRewardsTermsFinalDisclosureGrovaneSpend:
    'Tamlo Grovane Spend Card: if you think that someone applied for this card in your name, report it at ',
  creditCardOfferDisclosuresTamloRewardsTermsFinalDisclosureCombo:
    'If you think that someone applied for a card in your name, report it at ',
  creditCardOfferDisclosuresTamloRewardsTermsFinalDisclosureLink: 'www.identitytheft.gov',
};
