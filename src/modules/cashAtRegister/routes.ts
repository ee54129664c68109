export type CashAtRegisterRoutes = {
  /** Money goes "to" the account, or comes "from" it. */
  CashBarcodeGeneration:
    | { direction: 'to' }
    | { direction: 'from'; amount: number; pocketId: string };
  WithdrawCashLandingScreen: undefined;
  CashOutBarcodeLanding: undefined;
  CashInOutInterstitial: undefined;
};
