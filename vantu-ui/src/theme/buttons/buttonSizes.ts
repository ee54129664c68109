/*
 * Gives each button its box measures, by colour, variant and size, and its label type, by size.
 * Two size tables feed one variant table, and that table is repeated under each entry of
 * BUTTON_COLORS. Padding is held as spacing keys, while heights, widths and radii are plain
 * numbers.
 */
import type { SpacingKey } from '../spacing';
import { TYPOGRAPHY } from '../typography';
import {
  BUTTON_COLORS,
  type ButtonColor,
  type ButtonSize,
  type ButtonVariant,
} from './buttonColors';

export const BUTTON_BORDER_WIDTH = 1;
export const BUTTON_OUTLINE_BORDER_WIDTH = 2;

export const BUTTON_BORDER_RADIUS = 10;
export const BUTTON_MIN_HEIGHT = 44;
export const BUTTON_BORDER_MIN_HEIGHT = 44;
export const BUTTON_MIN_WIDTH = 136;

export const BUTTON_SMALL_BORDER_RADIUS = 10;
export const BUTTON_SMALL_MIN_HEIGHT = 32;
export const BUTTON_SMALL_BORDER_MIN_HEIGHT = 32;
export const BUTTON_SMALL_MIN_WIDTH = 72;

export const BUTTON_ACTIVATE_BORDER_RADIUS = 10;
export const BUTTON_ACTIVATE_MIN_HEIGHT = 32;
export const BUTTON_ACTIVATE_BORDER_MIN_HEIGHT = 32;
export const BUTTON_ACTIVATE_MIN_WIDTH = 83;

interface ButtonBoxFields {
  minHeight: number;
  minWidth: number;
  borderRadius: number;
  paddingHorizontal: SpacingKey;
  paddingVertical: SpacingKey;
}

/**
 * With the label line heights below, the minimum height leaves 44 - 20 = 24 for vertical padding
 * when large and 32 - 16 = 16 when small, so height, line height and padding key must change
 * together.
 */
const plain: Record<ButtonSize, ButtonBoxFields> = {
  large: {
    minHeight: BUTTON_MIN_HEIGHT,
    minWidth: BUTTON_MIN_WIDTH,
    borderRadius: BUTTON_BORDER_RADIUS,
    paddingHorizontal: '_button_px',
    paddingVertical: '_button_py',
  },
  small: {
    minHeight: BUTTON_SMALL_MIN_HEIGHT,
    minWidth: BUTTON_SMALL_MIN_WIDTH,
    borderRadius: BUTTON_SMALL_BORDER_RADIUS,
    paddingHorizontal: '_button_small_px',
    paddingVertical: '_button_small_py',
  },
};

/** The border comes off the padding, so that all variants are equally high. */
const bordered: Record<ButtonSize, ButtonBoxFields> = {
  large: {
    ...plain.large,
    minHeight: BUTTON_BORDER_MIN_HEIGHT,
    paddingVertical: '_button_border_py',
  },
  small: {
    ...plain.small,
    minHeight: BUTTON_SMALL_BORDER_MIN_HEIGHT,
    paddingVertical: '_button_border_small_py',
  },
};

/**
 * Only secondary looks carry a border, so only they take the reduced padding.
 */
const byVariant: Record<ButtonVariant, Record<ButtonSize, ButtonBoxFields>> = {
  primary: plain,
  secondary: bordered,
  tertiary: plain,
  banner: plain,
};

/**
 * All colours share the one byVariant object, so changing a colour's entry in place would change
 * every colour.
 */
export const buttonBoxSize = Object.fromEntries(
  BUTTON_COLORS.map((color) => [color, byVariant]),
) as Record<ButtonColor, typeof byVariant>;

/** The line height, with the box's padding, makes a button exactly as high as its minimum. */
export const buttonTextSize = {
  large: { ...TYPOGRAPHY['title-s-bold'], lineHeight: 20 },
  small: { ...TYPOGRAPHY['title-xs-bold'], lineHeight: 16 },
};
