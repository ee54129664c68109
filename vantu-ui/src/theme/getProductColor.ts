import { useMemo } from 'react';
import { type ButtonColor, PRODUCT_BUTTON_COLOR_VARIANTS } from './buttons/buttonColors';
import { COLORS, type ColorKey } from './colors';
import type { GradientKey } from './gradients';
import type { ProductName } from './productNames';
import { PRODUCT_RAMPS } from './productRamps';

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

type RampKey = keyof typeof PRODUCT_RAMPS;
type HiddenCreditBuilderKey = Exclude<
  Extract<RampKey, `productCreditBuilder${string}`>,
  'productCreditBuilderPrimary' | 'productCreditBuilderExtraDark'
>;
type ProductColorKey = Exclude<RampKey, HiddenCreditBuilderKey>;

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

const isOffered = (key: string): key is ProductColorKey => key in PRODUCT_COLORS;

/** The product colours that a shade may choose. Of credit builder only two shades are on offer. */
const PRODUCT_COLORS = Object.fromEntries(
  Object.entries(PRODUCT_RAMPS).filter(
    ([key]) =>
      !key.startsWith('productCreditBuilder') ||
      key === 'productCreditBuilderPrimary' ||
      key === 'productCreditBuilderExtraDark',
  ),
);

/** The record keeps its identity while product and shade stay the same. */
export function useProductColor(params: { product: ProductName; variant?: ProductShade }) {
  const { product, variant } = params;
  return useMemo(() => getProductColor({ product, variant }), [product, variant]);
}

/** Only the dark and light shades have buttons of their own. */
export function getProductButtonColor(product: ProductName, shade?: ProductShade): ButtonColor {
  const variant = PRODUCT_BUTTON_COLOR_VARIANTS.find((name) => name === shade);
  return variant ? `product${product}${variant}` : `product${product}`;
}

export const getProductBulletinGradient = (product: ProductName) =>
  `product${product}Bulletin` as const;
