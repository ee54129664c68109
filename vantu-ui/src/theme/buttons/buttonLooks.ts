import type { ColorKey } from '../colors';

export type ButtonState = 'default' | 'disabled' | 'hover' | 'loading' | 'pressed';

interface BoxStyle {
  backgroundColor?: ColorKey;
  borderColor?: ColorKey;
  borderWidth?: number;
}

interface TextStyle {
  color?: ColorKey;
  opacity?: number;
}

/** How a button's box looks in each state; `defaults` lies under them all. */
export type BoxLook = Record<ButtonState, BoxStyle> & { defaults?: BoxStyle };
export type TextLook = Record<ButtonState, TextStyle>;

type Paint = Record<'rest' | 'disabled' | 'hover' | 'pressed', ColorKey>;

export const boxLook = (paint: Paint): BoxLook => ({
  default: { backgroundColor: paint.rest },
  disabled: { backgroundColor: paint.disabled },
  hover: { backgroundColor: paint.hover },
  loading: { backgroundColor: paint.rest },
  pressed: { backgroundColor: paint.pressed },
});

/** While loading the label keeps its place under the dots, unseen. */
export const textLook = (paint: Paint): TextLook => ({
  default: { color: paint.rest },
  disabled: { color: paint.disabled },
  hover: { color: paint.hover },
  loading: { opacity: 0 },
  pressed: { color: paint.pressed },
});
