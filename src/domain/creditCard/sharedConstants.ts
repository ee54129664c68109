/** Figures of the credit card that the app tells of. */
export type CreditCardConstants = {
  /** Percent of a purchase that comes back: anywhere, at the partner's, and there for its members. */
  cash_back_percentage?: number;
  cash_back_percentage_grovane?: number;
  cash_back_percentage_grovane_plus?: number;
  /** Dollars. */
  grovane_spend?: { welcome_bonus?: { cash_back?: number } };
};

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    credit_card?: CreditCardConstants;
  }
}
