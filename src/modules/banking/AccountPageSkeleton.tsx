import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { SkeletonCell } from '@/components/transactions/SkeletonCell';

const ROWS = ['first', 'second', 'third', 'fourth'];

/** Stands for a tab while the balances load. */
export const AccountPageSkeleton = () => (
  <Box testID="banking-skeleton">
    <Card>
      <Header skeleton skeletonLabels={['eyebrow', 'title']} />
      <Box height={164} />
    </Card>
    <SectionTitle title="" skeleton />
    <Card>
      {ROWS.map((row) => (
        <SkeletonCell key={row} />
      ))}
    </Card>
  </Box>
);
