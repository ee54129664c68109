/** Loaded together: whoever says how much cash they need is shown the barcode next. */
export { CashBarcodeGenerationScreen } from './barcode/CashBarcodeGenerationScreen';
export { WithdrawCashLandingScreen } from './withdraw/WithdrawCashLandingScreen';
