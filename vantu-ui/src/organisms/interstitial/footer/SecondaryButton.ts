/*
 * The footer button with its kind fixed to `secondary`.
 */
import { createModularInterstitialFooterButton } from './createModularInterstitialFooterButton';

export const SecondaryButton = createModularInterstitialFooterButton('secondary');
