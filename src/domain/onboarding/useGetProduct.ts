import type { ProductName } from 'vantu-ui/theme/productNames';
import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { UI_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import { useAppSelector } from '@/core/store/hooks';

/** For which product the customer signs up, and in whose look screens show meanwhile. */
export function useGetProduct() {
  const product = useAppSelector(selectProductIntent);
  const uiProduct: ProductName = product ? UI_PRODUCT_TYPE_MAP[product] : 'Brand';
  return {
    product,
    uiProduct,
    hasProduct: product !== undefined,
    isProductFromIntent: product !== undefined,
  };
}
