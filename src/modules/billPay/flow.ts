/** Loaded together: whoever opens one needs the next. */
export { BillPayLandingScreen } from './BillPayLandingScreen';
export { BillPayAddBillerScreen } from './biller/BillPayAddBillerScreen';
export { BillPayBillerAddressScreen } from './biller/BillPayBillerAddressScreen';
export { BillPayEditBillerScreen } from './biller/BillPayEditBillerScreen';
export { BillPayScreen } from './billers/BillPayScreen';
export { BillPayAmountScreen } from './payment/BillPayAmountScreen';
export { BillPayReviewScreen } from './payment/BillPayReviewScreen';
