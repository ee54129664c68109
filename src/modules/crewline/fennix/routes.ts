export type FennixRoutes = {
  FennixDepositAmount: undefined;
  FennixDetailsInterstitial: { isModal?: boolean } | undefined;
  /** Dollars, and the day on which they come out of the customer's pay. */
  FennixDepositSuccessInterstitial: { amount: number; payDate: string };
};
