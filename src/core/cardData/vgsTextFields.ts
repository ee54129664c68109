import { createCardTextField } from './createCardTextField';

/** A form uses the fields of the back end that it is sent to. */
export const VGSCardTextField = createCardTextField('ZARROW', 'CARD_NUMBER');
export const VGSExpDateTextField = createCardTextField('ZARROW', 'CARD_EXPIRY');
export const VGSCvcTextField = createCardTextField('ZARROW', 'CARD_CVC');

export const VGSHaldenCardTextField = createCardTextField('HALDEN', 'CARD_NUMBER');
export const VGSHaldenExpDateTextField = createCardTextField('HALDEN', 'CARD_EXPIRY');
export const VGSHaldenCvcTextField = createCardTextField('HALDEN', 'CARD_CVC');

export const VGSTokensCvcTextField = createCardTextField('TOKENS', 'CARD_CVC');
