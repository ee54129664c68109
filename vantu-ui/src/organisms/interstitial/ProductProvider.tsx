/*
 * Passes a page's product down the tree, so that pieces needn't get it as a prop; the nearest
 * provider above a piece wins.
 */
import { createContext, type ReactNode, useContext } from 'react';
import type { ProductName } from '../../theme/productNames';

export const ProductContext = createContext<ProductName | undefined>(undefined);

interface ProductProviderProps {
  product: ProductName;
  children?: ReactNode;
}

/** Tells every interstitial piece below whose colours to take. */
export const ProductProvider = ({ product, children }: ProductProviderProps) => (
  <ProductContext value={product}>{children}</ProductContext>
);

/**
 * Throws instead of returning undefined, so a piece placed outside a provider fails at its first
 * render.
 */
export function useProductContext(): ProductName {
  const product = useContext(ProductContext);
  if (!product) {
    throw new Error(
      'Attempted to use ProductContext outside of a ProductProvider. ModularInterstitial components should only be rendered within it.',
    );
  }
  return product;
}
