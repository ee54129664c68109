export type PlusRoutes = {
  /** For the milestone that says the customer earned the tier. */
  PlusUnlockedInterstitial: { identifiers: { milestoneId: string; userId: string } };
};

/** In every stack that tells what the tier brings and how it is earned. */
export type GetPlusRoutes = {
  /** Disclosures are the small print. */
  RedIdir: { isModal?: boolean; showDisclosures?: boolean } | undefined;
};
