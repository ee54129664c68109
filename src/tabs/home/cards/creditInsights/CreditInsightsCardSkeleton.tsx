import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { CI_CARD_GRADIENT } from '@/core/layout/cardGradients';

export const CreditInsightsCardSkeleton = () => (
  <ProductCardSkeleton
    name="Credit Insights Card"
    eyebrow="creditInsight"
    borderColors={CI_CARD_GRADIENT}
    rows={1}
    testID="credit-insights-card-skeleton"
  />
);
