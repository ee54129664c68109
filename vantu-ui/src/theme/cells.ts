/*
 * Defines the heights and padding of list cells and the text styles of their labels, joining
 * typography entries with colour keys. Primary text comes from one builder run at two type sizes;
 * the other texts are written out.
 */
import { TYPOGRAPHY } from './typography';

/**
 * The type parameter keeps the size literal, so title('s') reads exactly 'title-s-bold' and its
 * siblings. Colour follows the spread so that it wins over any colour in the typography entry.
 */
const title = <Size extends 's' | 'm'>(size: Size) => {
  const bold = TYPOGRAPHY[`title-${size}-bold`];
  const boldItalic = TYPOGRAPHY[`title-${size}-bold-italic`];
  const medium = TYPOGRAPHY[`title-${size}-medium`];
  const mediumItalic = TYPOGRAPHY[`title-${size}-medium-italic`];
  return {
    default: { ...bold, color: 'contentPrimary' },
    disabled: { ...bold, color: 'contentTertiary' },
    italicized: { ...boldItalic, color: 'contentSecondary' },
    disabledAndItalicized: { ...boldItalic, color: 'contentTertiary' },
    error: { ...bold, color: 'accentE' },
    defaultMedium: { ...medium, color: 'contentPrimary' },
    disabledMedium: { ...medium, color: 'contentTertiary' },
    italicizedMedium: { ...mediumItalic, color: 'contentSecondary' },
    disabledAndItalicizedMedium: { ...mediumItalic, color: 'contentTertiary' },
    errorMedium: { ...medium, color: 'accentE' },
  } as const;
};

const regular = TYPOGRAPHY['title-xs-regular'];
const italic = TYPOGRAPHY['title-xs-italic'];

/**
 * In cellTextPrimaryMedium the last word means size m, but in keys such as defaultMedium it means
 * the font weight.
 */
export const CELLS = {
  cellSize: {
    defaults: { paddingVertical: 's' },
    small: { minHeight: 60 },
    smallPadded: { minHeight: 60, paddingVertical: 'm' },
    big: { minHeight: 72 },
    xs: { minHeight: 48, paddingVertical: 'xs' },
  },
  cellTextPrimary: title('s'),
  cellTextPrimaryMedium: title('m'),
  cellTextSecondary: {
    default: { ...regular, color: 'contentSecondary' },
    disabled: { ...regular, color: 'contentTertiary' },
    italicized: { ...italic, color: 'contentSecondary' },
    disabledAndItalicized: { ...italic, color: 'contentTertiary' },
    error: { ...regular, color: 'accentE' },
  },
  cellTextEyebrow: {
    default: { ...TYPOGRAPHY['title-xs-medium'], color: 'contentSecondary' },
  },
  cellTextInput: {
    default: { ...TYPOGRAPHY['title-s-regular'], color: 'gray250' },
  },
} as const;
