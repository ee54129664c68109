import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';

export const TaxDocumentsSkeleton = ({ testID }: { testID: string }) => (
  <>
    <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton-1`} />
    <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton-2`} />
  </>
);
