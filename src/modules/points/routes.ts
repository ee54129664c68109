import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export type PointsRoutes = {
  PointsScreen: { showFTUXInterstitial?: boolean } | undefined;
  PointsFTUXInterstitial: { isModal: true };
  /** The id is that of an entry in the ledger. */
  PointsEntryDetailsScreen: { id: string; isModal: true; canClose: true };
  PointsExplainerScreen: { isModal: true } | undefined;
  RewardsInfoCarouselScreen: { isModal: true } | undefined;

  HowToRedeemPointsInterstitial: { isModal: true };
  /** To a pocket, unless told. */
  RedeemPointsTransferScreen: { isModal: true; redemptionType?: 'credit-card' };
  RedeemPointsSuccessScreen:
    | {
        /** "credit-card", or anything else for a pocket. */
        redemptionType?: string;
        /** Dollars. */
        transferAmount?: number;
      }
    | undefined;

  // What campaigns announce, by the id of the campaign; without one, the page is about the one that runs.
  PowerUpPointsInterstitial: { id: string };
  PromoTilePointsInterstitial: { id: string };
  TamloCashStarterBonusInterstitial: { id: string } | undefined;
  DoublePointsInterstitial: undefined;
  MilPointsGiveawayInterstitial: undefined;
  ShareableBoostInterstitial: { isModal: true };
};

/** For the screens of the stack, to open each other. */
export type PointsNavigation = NativeStackNavigationProp<PointsRoutes>;

export type PointsStackRoutes = { Points: NavigatorScreenParams<PointsRoutes> | undefined };
