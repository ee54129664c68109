/*
 * Placeholder for the wireless plan card while it has nothing to show, with the wireless gradient
 * and a single row.
 */
import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { WIRELESS_CARD_GRADIENT } from '@/domain/wireless/wirelessCardGradient';

export const WirelessPlanCardSkeleton = () => (
  <ProductCardSkeleton
    name="Wireless Plan Card"
    eyebrow="wireless"
    borderColors={WIRELESS_CARD_GRADIENT}
    rows={1}
    testID="wireless-plan-card-skeleton"
  />
);
