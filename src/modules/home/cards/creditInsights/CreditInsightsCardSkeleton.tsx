import { CI_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { ProductCardSkeleton } from '../ProductCardSkeleton';

export const CreditInsightsCardSkeleton = () => (
  <ProductCardSkeleton
    name="Credit Insights Card"
    eyebrow="creditInsight"
    borderColors={CI_CARD_GRADIENT}
    rows={1}
    testID="credit-insights-card-skeleton"
  />
);
