import { Card } from 'vantu-ui/molecules/cards/Card';
import { TimelineSkeleton } from 'vantu-ui/molecules/timeline/TimelineSkeleton';
import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import '@/core/products/productStrings';

/** Keeps the place of a loan and its activity. */
export const PayLaterDetailsCardSkeleton = () => (
  <>
    <ProductCardSkeleton
      name="Pay Later Details Card"
      eyebrow="payLater"
      borderColors={LOANS_CARD_GRADIENT}
      rows={1}
      testID="pay-later-details-card-skeleton"
    />
    <Card variant="flat">
      <TimelineSkeleton timelineHeight="m" testID="loan-activity-skeleton" />
    </Card>
  </>
);
