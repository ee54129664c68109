import type { NavigatorScreenParams } from '@react-navigation/native';

export type PointsRoutes = {
  PointsScreen: { showFTUXInterstitial?: boolean } | undefined;
  PointsFTUXInterstitial: { isModal: true };
  /** The id is that of an entry in the ledger. */
  PointsEntryDetailsScreen: { id: string; isModal: true; canClose: true };
  PointsExplainerScreen: { isModal: true } | undefined;
  RewardsInfoCarouselScreen: { isModal: true } | undefined;

  HowToRedeemPointsInterstitial: { isModal: true };
  RedeemPointsTransferScreen: { isModal: true };
  RedeemPointsSuccessScreen:
    | {
        /** "credit-card", or anything else for a pocket. */
        redemptionType?: string;
        /** Dollars. */
        transferAmount?: number;
      }
    | undefined;

  // What campaigns announce, by the id of the campaign.
  PowerUpPointsInterstitial: { id: string };
  PromoTilePointsInterstitial: { id: string };
  TamloCashStarterBonusInterstitial: { id: string } | undefined;
  DoublePointsInterstitial: undefined;
  MilPointsGiveawayInterstitial: undefined;
  ShareableBoostInterstitial: { isModal: true };
};

export type PointsStackRoutes = { Points: NavigatorScreenParams<PointsRoutes> | undefined };

// Until the stack is there. It then joins the app's routes.
declare module '@/core/navigation/laterRoutes' {
  interface LaterRoutes extends PointsStackRoutes {}
}
