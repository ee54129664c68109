/** Figures of the credit card that the app tells of. */
export type CreditCardConstants = {
  /** Percent, for members of the partner's programme. */
  cash_back_percentage_grovane_plus?: number;
  /** Dollars. */
  grovane_spend?: { welcome_bonus?: { cash_back?: number } };
};

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    credit_card?: CreditCardConstants;
  }
}
