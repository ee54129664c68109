import type { ReactNode } from 'react';
import type { ProductName } from '../../theme/productNames';
import { ProductContext } from './ProductContext';

interface ProductProviderProps {
  product: ProductName;
  children?: ReactNode;
}

/** Tells every interstitial piece below whose colours to take. */
export const ProductProvider = ({ product, children }: ProductProviderProps) => (
  <ProductContext value={product}>{children}</ProductContext>
);
