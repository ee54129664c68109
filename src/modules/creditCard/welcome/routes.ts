export type CreditCardWelcomeRoutes = {
  CreditCardWelcomeFTUX: undefined;
  CreditCardGRVPlusInterstitial: undefined;
};
