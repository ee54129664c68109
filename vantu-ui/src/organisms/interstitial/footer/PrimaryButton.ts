/*
 * The footer button with its kind fixed to `primary`.
 */
import { createModularInterstitialFooterButton } from './createModularInterstitialFooterButton';

export const PrimaryButton = createModularInterstitialFooterButton('primary');
