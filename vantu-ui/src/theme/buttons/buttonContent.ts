import type { ColorKey } from '../colors';
import { BUTTON_COLORS, type ButtonColor, type ButtonVariant } from './buttonColors';
import type { BoxLook, ButtonState, TextLook } from './looks';

type Looks = Record<string, BoxLook | TextLook>;
type ContentColors = Record<ButtonColor, { color: ColorKey }>;

const VARIANTS: ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'banner'];
const STATES: ButtonState[] = ['default', 'disabled', 'hover', 'loading', 'pressed'];
const capitalize = (text: string) => text[0]?.toUpperCase() + text.slice(1);

function contentColor(looks: Looks, variant: string, state: ButtonState, color: string): ColorKey {
  const look = looks[`buttonText${capitalize(variant)}${capitalize(color)}`] as
    | TextLook
    | undefined;
  return look?.[state].color ?? look?.default.color ?? 'contentPrimary';
}

/**
 * Icons and loader dots take their button's label colour. Every colour has an entry in every
 * variant, so that a button in a colour its variant refuses can still load.
 */
export function buttonContentOf(looks: Looks) {
  const content = VARIANTS.map((variant) => [
    variant,
    Object.fromEntries(
      STATES.map((state) => [
        state,
        Object.fromEntries(
          BUTTON_COLORS.map((color) => [
            color,
            { color: contentColor(looks, variant, state, color) },
          ]),
        ),
      ]),
    ),
  ]);
  return Object.fromEntries(content) as Record<ButtonVariant, Record<ButtonState, ContentColors>>;
}
