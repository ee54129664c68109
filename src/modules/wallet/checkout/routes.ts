import type { NavigatorScreenParams } from '@react-navigation/native';

export type WalletEcomRoutes = {
  WalletEcomScreen: undefined;
  WalletEcomAddCard: undefined;
};

export type WalletEcomStackRoutes = {
  WalletEcom: NavigatorScreenParams<WalletEcomRoutes> | undefined;
};
