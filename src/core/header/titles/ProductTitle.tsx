import { ProductDualText, type ProductDualTextProps } from 'vantu-ui/molecules/ProductDualText';

/** A product's name as the title of a screen. */
export const ProductTitle = (props: ProductDualTextProps) => (
  <ProductDualText size="m" accessibilityRole="header" {...props} />
);
