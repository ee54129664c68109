export const SPEND_COLOR = 'productCashPrimary';
export const SAVE_COLOR = 'productCashExtraLight';
export const BACKGROUND_COLOR = 'backgroundQuaternary';
