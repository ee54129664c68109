/** Money goes "to" the account, or comes "from" it. */
type CashBarcodeParams =
  { direction: 'to' } | { direction: 'from'; amount: number; pocketId: string };

export type CashAtRegisterRoutes = {
  /** Opened by a link it has no parameters, and takes cash in. */
  CashBarcodeGeneration: CashBarcodeParams | undefined;
  WithdrawCashLandingScreen: undefined;
  /** The same for customers who don't have the newer screen yet. */
  CashOutBarcodeLanding: undefined;
  CashInOutInterstitial: undefined;
};
