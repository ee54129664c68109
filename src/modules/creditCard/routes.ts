import type { NavigatorScreenParams } from '@react-navigation/native';

export type CreditCardRoutes = {
  CreditCardActivateCardViaCvc: undefined;
};

export type CreditCardStackRoutes = {
  CreditCardStack: NavigatorScreenParams<CreditCardRoutes> | undefined;
};
