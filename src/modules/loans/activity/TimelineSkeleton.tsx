import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';

const ROWS = ['first', 'second', 'third', 'fourth', 'last'];

/** Stands for a timeline of which not even the length is known. */
export const TimelineSkeleton = ({ testID }: { testID: string }) => (
  <Box padding="m" gap="m" testID={testID}>
    {ROWS.map((row) => (
      <Box key={row} flexDirection="row" gap="s">
        <RoundSkeleton size="l" testID={`${testID}-${row}`} />
        <Box flex={1} gap="xs">
          <Skeleton width="25%" height={16} borderRadius={4} />
          <Skeleton width="30%" height={12} borderRadius={4} />
        </Box>
      </Box>
    ))}
  </Box>
);
