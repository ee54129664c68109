import type { NavigatorScreenParams } from '@react-navigation/native';

/** What customers see of their debit card and do with it. */
export type CardRoutes = {
  CardDetails: { context?: 'wallet' } | undefined;
  /** Of the checking pocket, unless another is named. */
  VirtualCardDetails: { pocketId: string } | undefined;
  /** Any of the customer's cards, unless one is named. */
  ReplaceCard: { cardId: string } | undefined;
  ReplaceDamagedCard: { cardId: string };
  ReplaceMissingCard: { cardId: string };
  ReplaceStolenCard: { cardId: string };
  CardOnItsWay: undefined;
  ChangePin: { cardId: string };
  ChangePinWallet: { addWalletCardId: string };
  AddToWallet: { cardId: string };
  EnterRetailCardDetails: undefined;
  LinkedRetailCardSetPin: { cardId: string };
};

export type CardStackRoutes = {
  Card: NavigatorScreenParams<CardRoutes> | undefined;
};
