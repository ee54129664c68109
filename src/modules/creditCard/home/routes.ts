export type CreditCardHomeRoutes = { CreditCardHome: undefined };
