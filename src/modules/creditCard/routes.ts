import type { NavigatorScreenParams } from '@react-navigation/native';

export type CreditCardRoutes = {
  CreditCardActivity: undefined;
  CreditCardBalanceDetails: undefined;
  /** Goes on to the insights themselves. */
  CreditCardSpendingInsightsFTUX: undefined;
  CreditCardSpendingInsights: undefined;
  /** Shows the one that was selected last, unless a link names another. */
  CreditCardTransactionDetail: { transactionId?: string } | undefined;
  /** Another way to activate the card. Nothing leads there yet. */
  CreditCardActivateCardViaActivationCode: undefined;
  CreditCardActivateCardViaCvc: undefined;
  CreditCardActivationChecklist: undefined;
};

export type CreditCardStackRoutes = {
  CreditCardStack: NavigatorScreenParams<CreditCardRoutes> | undefined;
};
