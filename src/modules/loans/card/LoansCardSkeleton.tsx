import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { ProductCardSkeleton } from '@/modules/home/cards/ProductCardSkeleton';

export const LoansCardSkeleton = () => (
  <ProductCardSkeleton
    name="Loans Card"
    eyebrow="loans"
    borderColors={LOANS_CARD_GRADIENT}
    rows={1}
    testID="loans-card-skeleton"
  />
);
