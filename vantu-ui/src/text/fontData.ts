import type { StyleProp, TextStyle } from 'react-native';
import { type TextVariant, TYPOGRAPHY } from '../theme/typography';

export const MAX_FONT_SIZE_MULTIPLIER = 1.2;

interface FontData {
  fontSize?: TextStyle['fontSize'];
  fontFamily?: TextStyle['fontFamily'];
}

export function getFontData(style: StyleProp<TextStyle>): FontData {
  const data: FontData = {};
  for (const entry of Array.isArray(style) ? style : [style]) {
    if (!isRecord(entry)) continue;
    if ('fontSize' in entry) data.fontSize = entry.fontSize;
    if ('fontFamily' in entry) data.fontFamily = entry.fontFamily;
  }
  return data;
}

const isRecord = (entry: unknown): entry is FontData =>
  typeof entry === 'object' && entry !== null && !Array.isArray(entry);

/** Phones draw emoji larger than the letters around them; how much depends on the typeface. */
const reduction = (name = '') => (name.toLowerCase().includes('inter') ? 3 : 5);

export function getEmojiFontSize(
  variant?: unknown,
  fontSize?: number,
  fontFamily?: string,
): number | undefined {
  if (typeof variant === 'string' && variant in TYPOGRAPHY) {
    return TYPOGRAPHY[variant as TextVariant].fontSize - reduction(variant);
  }
  return fontSize ? fontSize - reduction(fontFamily) : undefined;
}
