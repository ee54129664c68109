import { Box } from 'vantu-ui/atoms/Box';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { RoundSkeleton } from 'vantu-ui/molecules/RoundSkeleton';
import { useComponentTimeTracking } from '@/core/timeTracking/useComponentTimeTracking';
import { CardFlatList } from './CardFlatList';

interface InfiniteTransactionListSkeletonProps {
  numberOfItems?: number;
  headerShown?: boolean;
  scrollEnabled?: boolean;
}

/** One of the rows. */
export const InfiniteTransactionRowSkeleton = () => (
  <SkeletonCellTemplate
    LeftmostColumn={<RoundSkeleton />}
    leftColumnLabels={['Primary', 'Secondary', 'Tertiary']}
    rightColumnLabels={['Primary', 'Secondary']}
  />
);

/** Stands for a long list while it loads. */
export function InfiniteTransactionListSkeleton(props: InfiniteTransactionListSkeletonProps) {
  const { numberOfItems = 0, headerShown = true, scrollEnabled } = props;
  useComponentTimeTracking({ key: 'Infinite Transactions List' });
  return (
    <Box flex={scrollEnabled === false ? undefined : 1}>
      {headerShown ? <CardTitle title="" skeleton /> : null}
      <CardFlatList
        items={Array.from({ length: numberOfItems }, (_, index) => index)}
        keyExtractor={String}
        renderItem={() => <InfiniteTransactionRowSkeleton />}
        scrollEnabled={scrollEnabled}
      />
    </Box>
  );
}
