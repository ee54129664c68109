import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';

/** Stands for rows of which not even the number is known. */
export const CellsSkeleton = ({ amount }: { amount: number }) =>
  Array.from({ length: amount }, (_, index) => `credit-card-cell-skeleton-${index}`).map((id) => (
    <SkeletonCellTemplate
      key={id}
      LeftmostColumn={<RoundSkeleton testID={`${id}-icon`} />}
      leftColumnLabels={['Primary']}
      testID={id}
    />
  ));
