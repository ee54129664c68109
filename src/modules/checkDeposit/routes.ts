export type CheckDepositRoutes = {
  CheckDepositV2: undefined;
  CheckDepositCrossSellInterstitial: undefined;
};
