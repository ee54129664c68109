import { PRODUCT_NAMES, type ProductName } from '../productNames';

const FIXED_BUTTON_COLORS = [
  'azure',
  'azureLight',
  'azureDark',
  'black',
  'gray',
  'gray2',
  'white',
  'grovane',
] as const;

/** The shades of a product that have buttons of their own, in the primary variant only. */
export const PRODUCT_BUTTON_COLOR_VARIANTS = ['Dark', 'Light'] as const;

export type ProductButtonColor = `product${ProductName}${'' | 'Dark' | 'Light'}`;
export type ButtonColor = ProductButtonColor | (typeof FIXED_BUTTON_COLORS)[number];
export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'banner';
export type ButtonSize = 'large' | 'small';

export const BUTTON_COLORS: readonly ButtonColor[] = [
  ...PRODUCT_NAMES.flatMap(
    (name) => [`product${name}`, `product${name}Dark`, `product${name}Light`] as const,
  ),
  ...FIXED_BUTTON_COLORS,
];
