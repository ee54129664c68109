import type { NavigatorScreenParams } from '@react-navigation/native';

/** The upgrade to the card that builds credit. */
export type BuilderCardRoutes = {
  BuilderCardInterstitial: undefined;
  BuilderCardConfirmInterstitial: undefined;
  BuilderCardSuccess: undefined;
};

export type BuilderCardStackRoutes = {
  BuilderCard: NavigatorScreenParams<BuilderCardRoutes> | undefined;
};
