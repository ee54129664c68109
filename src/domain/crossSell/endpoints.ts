/** How our checking account stands beside those of other banks. */
export type BankComparison = {
  features?: string[];
  banks?: ComparedBank[];
};

export type ComparedBank = {
  name: string;
  is_ours?: boolean;
  /** One for each feature, in the same order. */
  values?: (boolean | string)[];
};

/** A text, or a link with its text. */
export type DisclaimerPart =
  string | { text?: string; copy?: string; url: string; testID?: string };

/** One thing that the account brings, with the name of its icon. */
export type OfferBenefit = { icon?: string; title: string; subtitle?: string };

/** What an offer of the checking account says to customers of the wallet. */
export type OfferBenefits = {
  title?: string;
  subtitle?: string;
  benefits?: OfferBenefit[];
  /** Each stands below a number, which the texts above refer to. */
  disclosures?: DisclaimerPart[][];
};

/** The same for those who have points to spend. */
export type OfferBenefitsV2 = {
  benefits?: OfferBenefit[];
  extra_bonus?: { enabled: boolean; text: string };
  disclaimer?: { cash_back_as_points?: DisclaimerPart[]; offer_term?: DisclaimerPart[] };
};

/** What the section of the wallet tells of the checking account. */
export type CheckingOfferConstants = {
  tamlo_vantu_cash_cross_sell_interstitial_benefits?: OfferBenefits;
  tamlo_vantu_cash_cross_sell_interstitial_benefits_v2?: OfferBenefitsV2;
};
