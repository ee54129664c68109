import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';

/** A card, and what can be done with it, before they are known. */
export function CardDetailsSkeleton() {
  const size = useCardDimensions();
  return (
    <>
      <Skeleton
        {...size}
        alignSelf="center"
        borderRadius={16}
        marginBottom="xl"
        testID="card-details-skeleton"
      />
      <CardSectionSkeleton numberOfCells={2} testID="card-details-cells-skeleton" />
    </>
  );
}
