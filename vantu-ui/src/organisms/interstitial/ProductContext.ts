/*
 * Holds the product's name, undefined where no provider has set it.
 */
import { createContext } from 'react';
import type { ProductName } from '../../theme/productNames';

export const ProductContext = createContext<ProductName | undefined>(undefined);
