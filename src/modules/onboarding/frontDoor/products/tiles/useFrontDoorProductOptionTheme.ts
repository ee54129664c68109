import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';

/** A product's tile: dark enough for white text, with an accent that stands out of it. */
export function useFrontDoorProductOptionTheme(product: ProductName) {
  const shade = (variant: 'Primary' | 'Dark' | 'ExtraDark' | '2ExtraDark') =>
    getProductColor({ product, variant }).themeColorKey;
  return {
    gradientStartColor: shade('ExtraDark'),
    gradientEndColor: shade('2ExtraDark'),
    borderColor: shade('Dark'),
    accentColor: shade('Primary'),
  };
}
