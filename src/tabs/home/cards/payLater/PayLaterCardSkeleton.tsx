/*
 * Placeholder handed to ProductCard as its Skeleton, with the same gradient border as the
 * pay-later card.
 */
import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';

export const PayLaterCardSkeleton = () => (
  <ProductCardSkeleton
    name="Pay Later Card"
    eyebrow="payLater"
    borderColors={LOANS_CARD_GRADIENT}
    testID="pay-later-card-skeleton"
  />
);
