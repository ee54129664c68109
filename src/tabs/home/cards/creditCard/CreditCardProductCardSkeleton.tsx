import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { CREDIT_CARD_GRADIENT } from '@/core/layout/cardGradients';

export const CreditCardProductCardSkeleton = () => (
  <ProductCardSkeleton
    name="Credit Card Card"
    eyebrow="creditCard"
    borderColors={CREDIT_CARD_GRADIENT}
    rows={2}
    testID="credit-card-card-skeleton"
  />
);
