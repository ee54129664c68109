/*
 * Gathers font families and text variants for the theme; a variant's own keys lie over `defaults`,
 * so text is `contentPrimary` unless its variant names another color.
 */
import { FONT_FAMILY } from './fontFamily';
import { TYPOGRAPHY } from './typography';

export const TEXTS = {
  fontFamily: FONT_FAMILY,
  textVariants: { defaults: { color: 'contentPrimary' }, ...TYPOGRAPHY },
  productDualTextVariants: {
    xs: { wordGapLetterSpacing: -2.4, suffixGapLetterSpacing: -2.4 },
    s: { wordGapLetterSpacing: -2.7, suffixGapLetterSpacing: -2.7 },
    m: { wordGapLetterSpacing: -3.3, suffixGapLetterSpacing: -3.6 },
    l: { wordGapLetterSpacing: -3.3, suffixGapLetterSpacing: -3.6 },
  },
} as const;
