import type { Motion } from '../../motion/motions';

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
