/*
 * Builds the theme's text styles from small tables of sizes and font faces. `family` crosses the
 * two into flat keys, `TYPOGRAPHY` joins the results with some entries written by hand, and
 * `TEXTS` adds the default color. `TextVariant` is read off the keys of `TYPOGRAPHY`, so renaming
 * a size or a face also renames the variants that callers ask for. Font names go through
 * `fontStack` first, which may append fallbacks.
 */
import type { TextStyle } from 'react-native';
import { fontStack } from '../utils/fontStack';
import { isAndroid, isIOS } from '../utils/platform';

export const FONT_FAMILY = {
  CORVEL_BOLD: fontStack('Corvel-Bold'),
  CORVEL_REGULAR: fontStack('Corvel-Regular'),
  CORVEL_THIN: fontStack('Corvel-Thin'),
  INTER_BOLD: fontStack('Inter-Bold'),
  INTER_BOLD_ITALIC: fontStack('Inter-BoldItalic'),
  INTER_ITALIC: fontStack('Inter-Italic'),
  INTER_MEDIUM: fontStack('Inter-Medium'),
  INTER_MEDIUM_ITALIC: fontStack('Inter-MediumItalic'),
  INTER_REGULAR: fontStack('Inter-Regular'),
};

interface TypographyEntry {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
  textTransform?: 'uppercase';
}

const size = (fontSize: number, lineHeight: number) => ({ fontSize, lineHeight });

const TITLE_SIZES = {
  xs: size(14, 20),
  s: size(16, 24),
  m: size(18, 24),
  l: size(20, 28),
  xl: size(24, 32),
  xxl: size(32, 40),
  '3x': size(40, 48),
  '4x': size(48, 56),
};

const BODY_SIZES = {
  micro: size(11, 16),
  xs: size(12, 16),
  s: size(14, 20),
  m: size(16, 24),
  l: size(18, 28),
};

const PRODUCT_NAME_SIZES = {
  xs: size(20, 24),
  s: size(22, 28),
  m: size(26, 32),
  l: size(30, 36),
};

const INTER = {
  regular: FONT_FAMILY.INTER_REGULAR,
  medium: FONT_FAMILY.INTER_MEDIUM,
  bold: FONT_FAMILY.INTER_BOLD,
  italic: FONT_FAMILY.INTER_ITALIC,
  'medium-italic': FONT_FAMILY.INTER_MEDIUM_ITALIC,
  'bold-italic': FONT_FAMILY.INTER_BOLD_ITALIC,
};

/**
 * The suffix is part of the key so that these faces can be spread together with `INTER`: a plain
 * `bold` here would replace Inter's.
 */
const CORVEL = {
  'regular-corvel': FONT_FAMILY.CORVEL_REGULAR,
  'bold-corvel': FONT_FAMILY.CORVEL_BOLD,
  'thin-corvel': FONT_FAMILY.CORVEL_THIN,
};

/** One entry for each size in each face, named "family-size-face". */
function family<Name extends string, Size extends string, Face extends string>(
  name: Name,
  sizes: Record<Size, { fontSize: number; lineHeight: number }>,
  faces: Record<Face, string>,
) {
  const entries: Record<string, TypographyEntry> = {};
  // The cast passes the metrics off as whole entries, though they have no `fontFamily` until the
  // inner loop adds it.
  for (const [sizeName, metrics] of Object.entries<TypographyEntry>(sizes as never)) {
    for (const [face, fontFamily] of Object.entries<string>(faces)) {
      // For `title`, `xs` and `bold` this writes `title-xs-bold` with size 14, line height 20 and
      // Inter Bold.
      entries[`${name}-${sizeName}-${face}`] = { ...metrics, fontFamily };
    }
  }
  // The loops fill each pairing of size and face, which is what makes this cast hold: 8 title
  // sizes in 9 faces give 72 entries.
  return entries as Record<`${Name}-${Size}-${Face}`, TypographyEntry>;
}

const eyebrow = { ...BODY_SIZES.micro, letterSpacing: 0.4 };

/**
 * Later keys win in this merge, so a new entry must not reuse a name that `family` already makes,
 * or it silently takes its place.
 */
export const TYPOGRAPHY = {
  ...family('title', TITLE_SIZES, { ...INTER, ...CORVEL }),
  ...family('body', BODY_SIZES, INTER),
  ...family('product-name', PRODUCT_NAME_SIZES, {
    medium: FONT_FAMILY.INTER_MEDIUM,
    'bold-corvel': FONT_FAMILY.CORVEL_BOLD,
    'thin-corvel': FONT_FAMILY.CORVEL_THIN,
  }),
  'eyebrow-micro-medium': { ...eyebrow, fontFamily: FONT_FAMILY.INTER_MEDIUM },
  'eyebrow-micro-semibold': { ...eyebrow, fontFamily: FONT_FAMILY.INTER_BOLD },
  'eyebrow-micro-bold': { ...eyebrow, fontFamily: FONT_FAMILY.INTER_BOLD },
  'body-custom-15-medium': { ...size(15, 20), fontFamily: FONT_FAMILY.INTER_MEDIUM },
  'title-custom-18-light-corvel': { ...size(18, 24), fontFamily: FONT_FAMILY.CORVEL_THIN },
  'title-custom-20-bold-corvel': { ...size(20, 28), fontFamily: FONT_FAMILY.CORVEL_BOLD },
  'title-custom-22-light-corvel': { ...size(22, 28), fontFamily: FONT_FAMILY.CORVEL_THIN },
};

export type TextVariant = keyof typeof TYPOGRAPHY;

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

/**
 * Only iOS goes without a line height for `small`: Android gets 22 on a line of 24, a web page 28
 * on 24, and iOS 28 alone.
 */
const EMOJI_SIZES: Record<'big' | 'small', TextStyle> = {
  big: { fontSize: isAndroid ? 26 : 36 },
  small: { fontSize: isAndroid ? 22 : 28, ...(isIOS ? {} : { lineHeight: 24 }) },
};

export const EMOJIS = { emojiTextSizes: EMOJI_SIZES };
