/*
 * Placeholder handed to ProductCard as its Skeleton, with the same gradient border as the
 * investment card.
 */
import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { INVEST_CARD_GRADIENT } from '@/core/layout/cardGradients';

export const InvestCardSkeleton = () => (
  <ProductCardSkeleton
    name="Invest Card"
    eyebrow="invest"
    borderColors={INVEST_CARD_GRADIENT}
    testID="invest-card-skeleton"
  />
);
