import { addStrings } from '@/core/strings/stringTable';

addStrings({
  grovaneSpendCard: 'Grovane Spend Card',
  notApplicable: 'N/A',
  emptyTable: 'There’s nothing to show here.',

  creditCardOnboardingOfferTitle: 'Your offer is ready',
  creditCardOnboardingOfferSubtitleCashRewards: 'Tamlo Cash Rewards Card',
  creditCardOnboardingOfferSubtitleGrovaneSpend: 'Tamlo Grovane Spend Card, for Grovane only',
  creditCardOnboardingOfferCreditLimitTitle: 'Credit limit',
  creditCardOnboardingOfferAprTitle: 'APR',
  creditCardOnboardingOfferAnnualFeeTitle: 'Annual fee',
  creditCardOnboardingApplyTitle: 'Read the terms, then apply',
  creditCardOnboardingApplySubtitle:
    'Ostrane, the card’s bank, decides which of these cards it can offer you.',

  creditCardOnboardingOfferButtonPreQual: 'Accept offer',
  creditCardOnboardingOfferButtonDirectApply: 'Agree and apply',
  creditCardOnboardingOfferTermsPre:
    'By tapping “${buttonText}”, you agree to all terms above and to the ',
  creditCardOnboardingOfferTermsLink: 'card agreement',
  creditCardOnboardingOfferTermsPost:
    '. Ostrane then asks for your credit report, which may affect your credit score.',

  creditCardOnboardingOfferMissingTitle: 'We couldn’t load your offer',
  creditCardOnboardingOfferMissingText:
    'Your application is saved. You can accept as soon as all the terms are here.',
  creditCardOnboardingOfferMissingButton: 'Load again',

  creditCardOnboardingSpeedBumpTitle: 'Leave without the card?',
  creditCardOnboardingSpeedBumpSubtitle:
    'You haven’t applied yet. If you come back later, you’ll answer the questions again.',
  creditCardOnboardingSpeedBumpSubtitleOffer:
    'You haven’t accepted this offer. You can come back to it as long as it lasts.',
  creditCardOnboardingSpeedBumpSubtitleOfferUntil:
    'You haven’t accepted this offer. You can come back to it until ${expiresAt}.',
  creditCardOnboardingSpeedBumpSubtitleOffeQuickscreen:
    'You haven’t applied yet. You can come back to this offer until ${expiresAt}.',
  creditCardOnboardingSpeedBumpInDoubt:
    'Your answer may have reached Ostrane. If it has, they’ll email you their decision.',
  creditCardOnboardingSpeedBumpPrimaryButton: 'Stay',
  creditCardOnboardingSpeedBumpSecondaryButton: 'Leave',

  creditCardOfferStartNotReachedHeader: 'We couldn’t connect',
  creditCardOfferStartNotReachedText:
    'Check your internet connection, then try again. You haven’t applied for anything yet.',
  creditCardOfferStartRefusedHeader: 'We couldn’t start your application',
  creditCardOfferStartRefusedText:
    'Something went wrong on our side, and you haven’t applied for anything yet. Please try again in a moment.',
  creditCardOfferAcceptNotReachedHeader: 'We couldn’t connect',
  creditCardOfferAcceptNotReachedText:
    'Check your internet connection, then try again. You haven’t agreed to anything yet.',
  creditCardOfferAcceptInDoubtHeader: 'We don’t know yet if that arrived',
  creditCardOfferAcceptInDoubtText:
    'Something went wrong on the way to Ostrane. Please try again: we’ll check first, so you never apply twice.',
  creditCardOfferAcceptRefusedHeader: 'You don’t have the card yet',
  creditCardOfferAcceptRefusedText:
    'Ostrane couldn’t take your answer right now, and you haven’t agreed to anything. Please try again in a moment.',
  creditCardOfferAcceptUndecidedHeader: 'Ostrane needs a little longer',
  creditCardOfferAcceptUndecidedText:
    'Your answer has arrived and is being looked at. Try again in a few minutes to see the decision.',

  creditCardInterstitialTitle: 'A card that pays you back',
  creditCardInterstitialButtonPreQual: 'See if you pre-qualify',
  creditCardInterstitialButtonApply: 'Apply now',
  creditCardInterstitialCashBackGrovanePlus: 'Grovane Plus¹',
  creditCardInterstitialCashBackGrovane: 'Grovane¹',
  creditCardInterstitialCashBackEverywhere: 'Elsewhere¹',
  creditCardInterstitialWelcomeEyebrow: 'Welcome bonus³',
  creditCardInterstitialWelcomeTitle: '${cashBack} cash back',
  creditCardInterstitialWelcomeSubtitle:
    'when you spend ${minSpend} in your first ${numberOfDays} days',
  creditCardInterstitialGrovaneSpendCardTitle: 'More than one way to get a card',
  creditCardInterstitialGrovaneSpendCardSubtitle:
    'If Ostrane can’t offer you this card, it may offer you one for Grovane stores.²',
  creditCardInterstitialGrovaneSpendCardDisclaimer:
    'The Grovane Spend Card works only at Grovane and has its own rates.',
  creditCardInterstitialDisclaimer1PartA: 'Returns, fees and cash advances earn nothing. See the ',
  creditCardInterstitialDisclaimerRewardTermsLink: 'rewards terms',
  creditCardInterstitialDisclaimer1PartB: '.',
  creditCardInterstitialDisclaimerRatesLink: 'Rates, fees and terms of both cards',
  creditCardInterstitialDisclaimer3PartA:
    'For new Cash Rewards accounts, once, after $${minSpend} of purchases within ${numberOfDays} days. See the ',
  creditCardInterstitialDisclaimer3PartB: '.',
  creditCardInterstitialDisclaimerBottomPart:
    'The Tamlo credit cards are issued by Ostrane, which decides on every application.',
});
