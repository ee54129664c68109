/*
 * Assembles the button theme. Product and fixed looks are merged into one flat record, content
 * colours are derived from that record, and the size tables are added beside them. The merge has
 * to come first, because the content colours are found in it by key.
 */
import type { ColorKey } from '../colors';
import { BUTTON_COLORS, type ButtonColor, type ButtonVariant } from './buttonColors';
import type { BoxLook, ButtonState, TextLook } from './buttonLooks';
import { buttonBoxSize, buttonTextSize } from './buttonSizes';
import { FIXED_BUTTONS } from './fixedButtons';
import * as products from './productButtons';

type Looks = Record<string, BoxLook | TextLook>;
type ContentColors = Record<ButtonColor, { color: ColorKey }>;

const VARIANTS: ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'banner'];
const STATES: ButtonState[] = ['default', 'disabled', 'hover', 'loading', 'pressed'];
const capitalize = (text: string) => text[0]?.toUpperCase() + text.slice(1);

function contentColor(looks: Looks, variant: string, state: ButtonState, color: string): ColorKey {
  // 'tertiary' and 'productLoans' make 'buttonTextTertiaryProductLoans'. The cast admits undefined
  // because some pairs, such as banner and black, have no look.
  const look = looks[`buttonText${capitalize(variant)}${capitalize(color)}`] as
    | TextLook
    | undefined;
  // A loading label has only an opacity, so loading takes the default colour; a missing look ends
  // at contentPrimary.
  return look?.[state].color ?? look?.default.color ?? 'contentPrimary';
}

/**
 * Icons and loader dots take their button's label colour. Every colour has an entry in every
 * variant, so that a button in a colour its variant refuses can still load.
 */
function buttonContentOf(looks: Looks) {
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

/**
 * Product keys contain 'Product' and the product's name, and fixed keys do not, so no spread
 * overwrites another.
 */
const looks = {
  ...products.PRODUCT_BRAND_BUTTON_CONFIG,
  ...products.PRODUCT_CASH_BUTTON_CONFIG,
  ...products.PRODUCT_CREDIT_BUILDER_BUTTON_CONFIG,
  ...products.PRODUCT_CREDIT_CARD_CONFIG,
  ...products.PRODUCT_CREDIT_SCORE_BUTTON_CONFIG,
  ...products.PRODUCT_CRYPTO_BUTTON_CONFIG,
  ...products.PRODUCT_INVEST_BUTTON_CONFIG,
  ...products.PRODUCT_LOANS_BUTTON_CONFIG,
  ...products.PRODUCT_CREWLINE_BUTTON_CONFIG,
  ...products.PRODUCT_POINTS_BUTTON_CONFIG,
  ...products.PRODUCT_ROUND_UPS_BUTTON_CONFIG,
  ...products.PRODUCT_SAVINGS_BUTTON_CONFIG,
  ...products.PRODUCT_WALLET_BUTTON_CONFIG,
  ...products.PRODUCT_WIRELESS_BUTTON_CONFIG,
  ...products.PRODUCT_CUSTOM_BUTTON_CONFIG,
  ...FIXED_BUTTONS,
};

export const BUTTONS = {
  ...looks,
  buttonBoxSize,
  buttonTextSize,
  buttonContent: buttonContentOf(looks),
};
