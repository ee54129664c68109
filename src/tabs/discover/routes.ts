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
        /** A featured offer or campaign, whose sheet opens. */
        tileSheetId?: string;
      }
    | undefined;
};
