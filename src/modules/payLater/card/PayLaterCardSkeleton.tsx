/*
 * Holds the place of the Pay Later card on the home page, in the loans' border gradient.
 */
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { ProductCardSkeleton } from '@/modules/home/cards/ProductCardSkeleton';

export const PayLaterCardSkeleton = () => (
  <ProductCardSkeleton
    name="Pay Later Card"
    eyebrow="payLater"
    borderColors={LOANS_CARD_GRADIENT}
    testID="pay-later-card-skeleton"
  />
);
