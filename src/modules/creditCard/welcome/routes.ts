export type CreditCardWelcomeRoutes = { CreditCardWelcomeFTUX: undefined };
