import type { SpacingKey } from '../spacing';
import {
  BUTTON_COLORS,
  type ButtonColor,
  type ButtonSize,
  type ButtonVariant,
} from './buttonColors';
import {
  BUTTON_BORDER_MIN_HEIGHT,
  BUTTON_BORDER_RADIUS,
  BUTTON_MIN_HEIGHT,
  BUTTON_MIN_WIDTH,
  BUTTON_SMALL_BORDER_MIN_HEIGHT,
  BUTTON_SMALL_BORDER_RADIUS,
  BUTTON_SMALL_MIN_HEIGHT,
  BUTTON_SMALL_MIN_WIDTH,
} from './metrics';

interface ButtonBoxFields {
  minHeight: number;
  minWidth: number;
  borderRadius: number;
  paddingHorizontal: SpacingKey;
  paddingVertical: SpacingKey;
}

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

const byVariant: Record<ButtonVariant, Record<ButtonSize, ButtonBoxFields>> = {
  primary: plain,
  secondary: bordered,
  tertiary: plain,
  banner: plain,
};

export const buttonBoxSize = Object.fromEntries(
  BUTTON_COLORS.map((color) => [color, byVariant]),
) as Record<ButtonColor, typeof byVariant>;
