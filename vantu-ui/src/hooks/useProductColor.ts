import { useMemo } from 'react';
import { getProductColor, type ProductShade } from '../theme/getProductColor';
import type { ProductName } from '../theme/productNames';

/** The record keeps its identity while product and shade stay the same. */
export function useProductColor(params: { product: ProductName; variant?: ProductShade }) {
  const { product, variant } = params;
  return useMemo(() => getProductColor({ product, variant }), [product, variant]);
}
