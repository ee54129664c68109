import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { RoundSkeleton } from 'vantu-ui/molecules/RoundSkeleton';
import { LoansCardSkeleton } from './card/LoansCardSkeleton';

const ROWS = ['first', 'second', 'third'];

/** Stands for a tab while the loans load. */
export const LoansPageSkeleton = () => (
  <Box testID="loans-page-skeleton">
    <LoansCardSkeleton />
    <Card variant="flat">
      {ROWS.map((row) => (
        <SmallCell
          key={row}
          skeleton
          LeftmostColumn={<RoundSkeleton size="default" testID={`loans-${row}-skeleton-ring`} />}
          testID={`loans-${row}-skeleton`}
        />
      ))}
    </Card>
  </Box>
);
