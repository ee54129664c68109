import { addStrings } from '@/core/strings/stringTable';

/** A firm offer of credit, with the notices that the law asks for. */
addStrings({
  creditCardOnboardingFOOCTitle: 'For you, ${firstName}',
  creditCardOnboardingFOOCHeadline: 'You’re preapproved',
  creditCardOnboardingFOOCAccept: 'Continue with this offer',
  creditCardOnboardingFOOCNoThanks: 'No, thanks',
  creditCardOnboardingFOOCNotUser: 'Not ${firstName}?',

  creditCardOnboardingFOOCNotReadTitle: 'We couldn’t load your offer',
  creditCardOnboardingFOOCNotReadText:
    'Nothing has changed about it. Please try again in a moment.',
  creditCardOnboardingFOOCNotReadButton: 'Load again',
  creditCardOnboardingFOOCEndedTitle: 'This offer has ended',
  creditCardOnboardingFOOCEndedText:
    'You can still apply for the card. Seeing if you pre-qualify doesn’t affect your credit score.',
  creditCardOnboardingFOOCEndedButton: 'See the card',

  creditCardOnboardingFOOCTermsPre: 'Rates, fees and other costs of this card are listed ',
  creditCardOnboardingFOOCTermsHere: 'in its terms',
  creditCardOnboardingFOOCTermsPost: '. This offer ends on ${expiresAt}.',

  creditCardOnboardingFOOCCriteria:
    'Ostrane chose you for this offer because of information in your credit report. You may not receive the card if you no longer meet the criteria by which you were chosen, or if your income doesn’t cover your debts.',
  creditCardOnboardingFOOCOptOutPre:
    'You can choose to stop receiving “prescreened” offers of credit from this and other companies by calling toll-free ',
  creditCardOnboardingFOOCOptOutPhone: '1-888-567-8688',
  creditCardOnboardingFOOCOptOutMid: ' or visiting ',
  creditCardOnboardingFOOCOptOutLink: 'www.optoutprescreen.com',
  creditCardOnboardingFOOCOptOutPost:
    '. See the prescreen and opt-out notice below for more information.',
  creditCardOnboardingFOOCOptOut2:
    'Prescreen and opt-out notice: this offer is based on information in your credit report that shows that you meet certain criteria. It isn’t guaranteed if you don’t meet them. If you don’t want such offers, contact the consumer reporting agencies by the number or the website above.',

  CreditCardOnboardingFOOCDisclosuresCashRewardsList1Pre:
    'How you earn cash back, and what doesn’t count, is in the ',
  CreditCardOnboardingFOOCDisclosuresCashRewardsList1Link: 'rewards terms',
  CreditCardOnboardingFOOCDisclosuresCashRewardsList1Post: '.',
  CreditCardOnboardingFOOCDisclosuresList2Link: 'Rates, fees and card terms',
  CreditCardOnboardingFOOCDisclosuresList3Pre:
    'The welcome bonus of ${amount} is for new accounts, once, and has to be earned in the first ${numberOfDays} days. See the ',
  CreditCardOnboardingFOOCDisclosuresList3Link: 'rewards terms',
  CreditCardOnboardingFOOCDisclosuresList3Post: ' for what you have to do.',
  CreditCardOnboardingFOOCDisclosures2:
    'To use this offer you must be at least 18 years old and live in the United States.',
  CreditCardOnboardingFOOCDisclosures3:
    'The Tamlo credit cards are issued by Ostrane. Tamlo isn’t a bank.',
});
