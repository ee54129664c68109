/*
 * The footer button with its kind fixed to `tertiary`.
 */
import { createModularInterstitialFooterButton } from './createModularInterstitialFooterButton';

export const TertiaryButton = createModularInterstitialFooterButton('tertiary');
