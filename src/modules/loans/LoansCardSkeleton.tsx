import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';

export const LoansCardSkeleton = () => (
  <ProductCardSkeleton
    name="Loans Card"
    eyebrow="loans"
    borderColors={LOANS_CARD_GRADIENT}
    rows={1}
    testID="loans-card-skeleton"
  />
);
