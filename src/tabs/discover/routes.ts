import type { GrovaneOfferData } from '@/domain/crossSell/DebitRewardOfferData';

/** What Grovane promotes for a while, as whoever opened an account for it was shown it. */
export type GrovanePromotion = Pick<
  GrovaneOfferData,
  'merchantLogo' | 'merchantName' | 'offerDetails' | 'offerId'
>;

export type DiscoverRoutes = {
  Discover:
    | {
        /** An offer to switch on for someone who opened an account for it. */
        preActivateRuleId?: string;
        /** Congratulates on the new account. */
        triggerXSellFlowSuccess?: boolean;
        grovanePromotionXsell?: GrovanePromotion;
        /** Opens what raises rewards at Grovane, once. */
        hasPointsFeatureSheet?: boolean;
        /** A featured offer or campaign, whose sheet opens. */
        tileSheetId?: string;
      }
    | undefined;
};
