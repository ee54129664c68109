import type { NavigatorScreenParams } from '@react-navigation/native';

/** Why a card is replaced. */
export type CreditCardReplaceReason = 'damaged' | 'lost' | 'stolen';

/** Looking after the credit card. */
export type CreditCardSettingsRoutes = {
  CreditCardSettings: undefined;
  /** 0 shows the card in the customer's purse, 1 the one for online shops. */
  CreditCardDetails: { selectedIndex?: number } | undefined;
  CreditCardAutopaySettings: undefined;
  CreditCardLinkGRVPlus: undefined;
  CreditCardReplaceCardReason: { cardId: string };
  CreditCardReplaceCardConfirmation: { reason: CreditCardReplaceReason; cardId: string };
  CreditCardBenefits: undefined;
};

export type CreditCardSettingsStackRoutes = {
  CreditCardSettingsStack: NavigatorScreenParams<CreditCardSettingsRoutes> | undefined;
  /** The same for who comes from the wallet, and goes back there. */
  WalletCreditCardSettingsStack: NavigatorScreenParams<CreditCardSettingsRoutes> | undefined;
};
