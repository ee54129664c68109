export type FennixRoutes = {
  FennixDepositAmount: undefined;
  FennixDetailsInterstitial: { isModal?: boolean } | undefined;
  FennixDepositSuccessInterstitial: undefined;
};
