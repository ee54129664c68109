import type { NavigatorScreenParams } from '@react-navigation/native';

/** Whoever comes from a card's activation ends at home, everybody else where they came from. */
type Flow = { isCardActivationFlow?: boolean };

/** Has merchants charge one of the app's cards from now on. */
export type CardSwitcherRoutes = {
  /** "credit_card" offers it for the credit card, anything else for the debit card. */
  CardSwitcherInterstitial: (Flow & { entryPoint?: string }) | undefined;
  Knot: Flow | undefined;
  /** `merchantId` leaves only one merchant to choose. */
  CreditCardKnot: (Flow & { merchantId?: string }) | undefined;
};

export type CardSwitcherStackRoutes = {
  CardSwitcher: NavigatorScreenParams<CardSwitcherRoutes> | undefined;
};
