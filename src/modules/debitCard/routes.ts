import type { NavigatorScreenParams } from '@react-navigation/native';

/** What customers see of their debit card and do with it. */
export type CardRoutes = {
  CardDetails: { context?: 'wallet' } | undefined;
  /** Of the checking pocket, unless another is named. */
  VirtualCardDetails: { pocketId: string } | undefined;
  ReplaceCard: undefined;
  ReplaceDamagedCard: undefined;
  ReplaceMissingCard: undefined;
  ReplaceStolenCard: undefined;
  CardOnItsWay: undefined;
  ChangePin: undefined;
  ChangePinWallet: { addWalletCardId: string };
  AddToWallet: { cardId: string };
  EnterRetailCardDetails: undefined;
  LinkedRetailCardSetPin: undefined;
};

export type CardStackRoutes = {
  Card: NavigatorScreenParams<CardRoutes> | undefined;
};
