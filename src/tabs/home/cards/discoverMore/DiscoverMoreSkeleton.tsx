import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';

export function DiscoverMoreSkeleton() {
  useComponentTimeTracking({ key: 'Discover More' });
  return (
    <Card testID="discover-more-card-skeleton">
      {[1, 2].map((row) => (
        <SkeletonCellTemplate
          key={row}
          leftColumnLabels={['Primary', 'Secondary']}
          LeftmostColumn={
            <RoundSkeleton size="default" testID={`discover-more-round-skeleton-${row}L`} />
          }
          RightmostColumn={
            <RoundSkeleton size="default" testID={`discover-more-round-skeleton-${row}R`} />
          }
          testID={`discover-more-cell-${row}-skeleton`}
        />
      ))}
    </Card>
  );
}
