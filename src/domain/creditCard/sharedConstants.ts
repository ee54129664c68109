/** Percent; each may be missing. */
export type CreditCardAprs = {
  purchases_range_min?: number;
  purchases_range_max?: number;
  cash_advance_range_min?: number;
  cash_advance_range_max?: number;
};

export type CreditCardFees = {
  /** Dollars. */
  cash_advance_flat_fee?: number;
  /** Percent of the advance. */
  cash_advance_percentage_fee?: number;
};

/** Dollars back for spending enough in the first days. */
export type CreditCardWelcomeBonus = {
  cash_back: number;
  min_spend: number;
  number_of_days: number;
};

type CardTerms = { apr?: CreditCardAprs; fees?: CreditCardFees };

/** Figures of the credit card that the app tells of. */
export type CreditCardConstants = {
  /** Percent of a purchase that comes back: anywhere, at the partner's, and there for its members. */
  cash_back_percentage?: number;
  cash_back_percentage_grovane?: number;
  cash_back_percentage_grovane_plus?: number;
  cash_rewards?: CardTerms & { welcome_bonus?: CreditCardWelcomeBonus };
  grovane_spend?: CardTerms & { welcome_bonus?: { cash_back?: number } };
};

declare module '@/core/api/sharedConstants/SharedConstants' {
  interface SharedConstants {
    credit_card?: CreditCardConstants;
  }
}
