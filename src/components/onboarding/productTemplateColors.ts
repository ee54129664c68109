/*
 * Turns a product type into the set of theme colours a page needs, by mapping it to the UI's
 * product name and looking up each variant.
 */
import { getProductButtonColor, getProductColor } from 'vantu-ui/theme/getProductColor';
import { UI_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import type { ProductType } from '@/core/products/productTypes';

/** The colours in which pages between two steps show for a product. */
export function productTemplateColors(productType?: ProductType) {
  // Without a product type the page takes the brand's colours.
  const product = productType ? UI_PRODUCT_TYPE_MAP[productType] : 'Brand';
  // Gives the theme's key for a colour, not the colour value.
  const keyOf = (variant: Parameters<typeof getProductColor>[0]['variant']) =>
    getProductColor({ product, variant }).themeColorKey;
  return {
    product,
    productColor: keyOf('Primary'),
    iconColor: keyOf('Primary'),
    circleColor: keyOf('Dark'),
    circleBorderColor: keyOf('PrimaryAlpha'),
    buttonPrimaryColor: getProductButtonColor(product),
  };
}
