/** What crypto is introduced with, as the back end words it. */
export type CryptoPromoInterstitial = { benefits?: { title: string; details: string }[] };

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    crypto?: { crypto_xsell_promo_interstitial?: CryptoPromoInterstitial };
  }
}
