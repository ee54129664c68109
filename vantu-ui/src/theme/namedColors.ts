import { PRIMITIVES } from './primitives';

/** Colours with one place of their own. */
export const NAMED_COLORS = {
  activeBoost: PRIMITIVES.green,
  bannerAzure: '#023D55',
  bubbleRed: PRIMITIVES.red,
  checkingBarGraphItem: PRIMITIVES.azure,
  checkingBarGraphSecondaryItem: PRIMITIVES.purpleLight,
  shadow: '#000000',
  translucent: '#00000000',
  transparent: '#00000000',
} as const;
