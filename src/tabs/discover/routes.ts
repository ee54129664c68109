import type { NavigatorScreenParams } from '@react-navigation/native';
import type { GrovaneOfferData } from '@/domain/crossSell/DebitRewardOfferData';

export type DiscoverRoutes = {
  Discover:
    | {
        /** An offer to switch on for someone who opened an account for it. */
        preActivateRuleId?: string;
        /** Congratulates on the new account. */
        triggerXSellFlowSuccess?: boolean;
        grovanePromotionXsell?: Pick<
          GrovaneOfferData,
          'merchantLogo' | 'merchantName' | 'offerDetails' | 'offerId'
        >;
        /** Opens what raises rewards at Grovane, once. */
        hasPointsFeatureSheet?: boolean;
      }
    | undefined;
};

export type DiscoverTabRoutes = { VantuUpsTab: NavigatorScreenParams<DiscoverRoutes> | undefined };

// Until the tab is there. It then joins the other tabs.
declare module '@/core/navigation/laterRoutes' {
  interface LaterRoutes {
    Landing: NavigatorScreenParams<DiscoverTabRoutes>;
  }
}
