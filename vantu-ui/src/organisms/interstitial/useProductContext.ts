/*
 * Reads the product from the context and throws where there is none, so callers get a
 * `ProductName` and needn't handle undefined.
 */
import { useContext } from 'react';
import type { ProductName } from '../../theme/productNames';
import { ProductContext } from './ProductContext';

export function useProductContext(): ProductName {
  const product = useContext(ProductContext);
  if (!product) {
    throw new Error(
      'Attempted to use ProductContext outside of a ProductProvider. ModularInterstitial components should only be rendered within it.',
    );
  }
  return product;
}
