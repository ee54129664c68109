import { WIRELESS_CARD_GRADIENT } from '@/modules/wireless/wirelessCardGradient';
import { ProductCardSkeleton } from '../ProductCardSkeleton';

export const WirelessPlanCardSkeleton = () => (
  <ProductCardSkeleton
    name="Wireless Plan Card"
    eyebrow="wireless"
    borderColors={WIRELESS_CARD_GRADIENT}
    rows={1}
    testID="wireless-plan-card-skeleton"
  />
);
