import { addStrings } from '@/core/strings/stringTable';

/** How an application for the credit card ends. */
addStrings({
  creditCardOnboardingDeclinedTitle: 'We can’t offer you the card right now',
  creditCardOnboardingDeclinedSubtitle:
    'The card’s bank will send you a letter or an email that says why, within 10 days. There’s nothing more to do.',
  creditCardOnboardingCallStepUpTitle: 'One call, and you’ll have an answer',
  creditCardOnboardingCallStepUpSubtitle:
    'The card’s bank hasn’t decided yet, and may have questions for you. Call ${phoneNumber} and have your ID ready. Your application is saved.',
});

/** The customer has the card. */
addStrings({
  creditCardOnboardingAcceptedTitle: 'The card is yours',
  creditCardOnboardingAcceptedButton: 'Go to my card',
  creditCardOnboardingCardComesSoon: 'Your card will show up here in a few minutes',
  creditCardOnboardingOfferTemporaryCreditLimitTitle: 'Full credit limit',
  creditCardOnboardingAcceptedOfferTermsAndConditions: 'Your card agreement',
  comma: ',',
  creditCardOnboardingAcceptedOfferRiskBasedPricing: 'How we set your rate',

  creditCardOnboardingOfferRewardsExplainerCashRewards:
    'Earn ${cashBack} cash back at Grovane. Your card arrives by mail in 7 to 10 business days.',
  creditCardOnboardingOfferRewardsExplainerCashRewardsGrovanePlus:
    'As a Grovane Plus member you earn ${cashBack} cash back at Grovane. Your card arrives by mail in 7 to 10 business days.',
  creditCardOnboardingOfferRewardsExplainerCashRewardsTempLine:
    'You can spend ${tempLine} until your account is fully set up, and earn ${cashBack} cash back at Grovane.',
  creditCardOnboardingOfferRewardsExplainerCashRewardsTempLineGrovanePlus:
    'You can spend ${tempLine} until your account is fully set up. As a Grovane Plus member you earn ${cashBack} cash back at Grovane.',
  creditCardOnboardingOfferRewardsExplainerPLCC:
    'This card works only at Grovane, in stores and online. It arrives by mail in 7 to 10 business days.',
  creditCardOnboardingOfferRewardsExplainerPLCCGrovanePlus:
    'This card works only at Grovane, in stores and online, together with your Grovane Plus membership.',
  creditCardOnboardingOfferRewardsExplainerPLCCTempLine:
    'You can spend ${tempLine} at Grovane until your account is fully set up.',
  creditCardOnboardingOfferRewardsExplainerPLCCTempLineGrovanePlus:
    'You can spend ${tempLine} at Grovane until your account is fully set up. Your Grovane Plus benefits count, too.',
});
