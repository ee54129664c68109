import type { Motion } from '../../motion/motions';
import type { SpacingKey } from '../../theme/spacing';

/** Below each card of an animated interstitial. */
export const CARD_MARGIN_BOTTOM: SpacingKey = 'l';

export const TEST_ID = 'non-wallet-ftux-interstitial-screen';

export const IMAGE_WIDTH = 358;
export const IMAGE_HEIGHT = 362;
export const IMAGE_BORDER_RADIUS = 16;

/** The texts follow the picture. */
export const IMAGE_ANIMATION: Motion = {
  opacity: 0,
  translateY: -24,
  durationMs: 600,
  delayMs: 350,
};
export const TEXT_ANIMATION: Motion = {
  opacity: 0,
  translateY: -24,
  durationMs: 400,
  delayMs: 550,
};
