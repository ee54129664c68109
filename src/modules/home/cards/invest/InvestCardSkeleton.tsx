import { INVEST_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { ProductCardSkeleton } from '../ProductCardSkeleton';

export const InvestCardSkeleton = () => (
  <ProductCardSkeleton
    name="Invest Card"
    eyebrow="invest"
    borderColors={INVEST_CARD_GRADIENT}
    testID="invest-card-skeleton"
  />
);
