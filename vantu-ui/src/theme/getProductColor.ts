import { type ButtonColor, PRODUCT_BUTTON_COLOR_VARIANTS } from './buttons/buttonColors';
import { COLORS, type ColorKey } from './colors';
import type { GradientKey } from './gradients';
import { PRODUCT_COLORS, type ProductColorKey } from './productColors';
import type { ProductName } from './productNames';

export type ProductShade =
  | 'Primary'
  | 'PrimaryAlpha'
  | 'Light'
  | 'ExtraLight'
  | 'Dark'
  | 'ExtraDark'
  | '2ExtraDark'
  | 'Border';

interface ProductColor {
  themeColorKey: ColorKey;
  value: string | undefined;
  variant: ProductShade | undefined;
  buttonColorKey: ButtonColor;
  bulletinGradientKey: GradientKey;
}

/** Only the dark and light shades have buttons of their own. */
export function getProductButtonColor(product: ProductName, shade?: ProductShade): ButtonColor {
  const variant = PRODUCT_BUTTON_COLOR_VARIANTS.find((name) => name === shade);
  return variant ? `product${product}${variant}` : `product${product}`;
}

export const getProductBulletinGradient = (product: ProductName) =>
  `product${product}Bulletin` as const;

const isOffered = (key: string): key is ProductColorKey =>
  key in PRODUCT_COLORS && Boolean(COLORS.colors[key as ProductColorKey]);

export function getProductColor(params: {
  product: ProductName;
  variant?: ProductShade;
}): ProductColor {
  const { product, variant } = params;
  const wanted = `product${product}${variant}`;
  const themeColorKey = isOffered(wanted) ? wanted : (`product${product}Primary` as const);
  return {
    themeColorKey,
    value: COLORS.colors[themeColorKey],
    variant,
    buttonColorKey: getProductButtonColor(product, variant),
    bulletinGradientKey: getProductBulletinGradient(product),
  };
}
