import type { NavigatorScreenParams } from '@react-navigation/native';

export type CreditCardRoutes = {
  CreditCardActivity: undefined;
  /** Shows the one that was selected last, unless a link names another. */
  CreditCardTransactionDetail: { transactionId?: string } | undefined;
  CreditCardActivateCardViaCvc: undefined;
};

export type CreditCardStackRoutes = {
  CreditCardStack: NavigatorScreenParams<CreditCardRoutes> | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends CreditCardStackRoutes {}
  }
}
