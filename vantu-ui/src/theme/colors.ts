import { ACCENT_COLORS } from './accentColors';
import { COLOR_ACCESSIBILITY_NAMES } from './colorAccessibilityNames';
import { CRYPTO_COLORS } from './cryptoColors';
import { GENERIC_COLORS } from './genericColors';
import { GRADIENTS } from './gradients';
import { NAMED_COLORS } from './namedColors';
import { PRIMITIVES } from './primitives';
import { PRODUCT_RAMPS } from './productRamps';

const colors: Record<ColorKey, string> = {
  ...PRIMITIVES,
  ...GENERIC_COLORS,
  ...CRYPTO_COLORS,
  ...ACCENT_COLORS,
  ...NAMED_COLORS,
  ...PRODUCT_RAMPS,
};

export type ColorKey =
  | keyof typeof PRIMITIVES
  | keyof typeof GENERIC_COLORS
  | keyof typeof CRYPTO_COLORS
  | keyof typeof ACCENT_COLORS
  | keyof typeof NAMED_COLORS
  | keyof typeof PRODUCT_RAMPS;

export const COLORS = {
  colors,
  gradients: GRADIENTS,
  colorAccessibilityNames: COLOR_ACCESSIBILITY_NAMES,
};
