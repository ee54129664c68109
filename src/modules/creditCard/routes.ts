import type { NavigatorScreenParams } from '@react-navigation/native';

export type CreditCardRoutes = {
  CreditCardActivity: undefined;
  CreditCardBalanceDetails: undefined;
  CreditCardSpendingInsights: undefined;
  CreditCardSpendingInsightsFTUX: undefined;
  CreditCardTransactionDetail: undefined;
  CreditCardActivateCardViaCvc: undefined;
};

export type CreditCardStackRoutes = {
  CreditCardStack: NavigatorScreenParams<CreditCardRoutes> | undefined;
};
