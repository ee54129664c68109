import { getProductColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';

export function getCursorColorProps({ product = 'Brand' }: { product?: ProductName }) {
  const { value } = getProductColor({ product, variant: 'Primary' });
  return { cursorColor: value, selectionColor: value };
}
