import type { NavigatorScreenParams } from '@react-navigation/native';

export type TamloQRScreens = {
  /** As a modal, which it is unless told otherwise, it has no way back beside the cross. */
  PayWithVANTUScreen: { isModal?: boolean } | undefined;
  PayWithVANTUAboutScreen: undefined;
};

/** Paying at a register by its QR code. */
export type TamloQRRoutes = {
  TamloQR: (NavigatorScreenParams<TamloQRScreens> & { isModal?: boolean }) | undefined;
};
