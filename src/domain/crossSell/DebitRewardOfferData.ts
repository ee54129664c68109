/** What a merchant's cash back offers, which the checking account is sold by. */
export type DebitRewardOfferData = {
  merchantName: string;
  logoUrl?: string;
  offerId: string;
  offerData: { detail: string; grovaneOfferData?: GrovaneOfferData };
};

export type GrovaneOfferData = {
  offerId: string;
  merchantName: string;
  merchantLogo?: string;
  /** Cash back of the paid tier. */
  isVantuCashPlusGrovaneOffer: boolean;
  /** For a limited time. */
  isVantuCashGrovanePromotion: boolean;
  /** With its percent sign. */
  cashbackPercentage?: string;
  /** With its currency sign. */
  cashbackCap?: string;
  offerDetails?: string;
};
