import { Box, type BoxProps } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import type { TIMELINE } from '../../theme/lists';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { CircleWell } from '../CircleWell';

interface TimelineSkeletonProps extends BoxProps {
  timelineHeight?: keyof typeof TIMELINE.timelineSize;
}

const ROWS = [0, 1, 2, 3, 4];

/** Keeps a timeline's place while it loads. */
export function TimelineSkeleton({ timelineHeight, testID, ...rest }: TimelineSkeletonProps) {
  return (
    <Box paddingVertical="m" {...rest} testID={`${testID}-skeleton-container`}>
      {ROWS.map((row) => (
        <TimelineRowSkeleton
          key={row}
          isLastItem={row === ROWS.length - 1}
          timelineHeight={timelineHeight}
          testID={testID}
        />
      ))}
    </Box>
  );
}

interface TimelineRowSkeletonProps {
  isLastItem?: boolean;
  timelineHeight?: keyof typeof TIMELINE.timelineSize;
  testID?: string;
}

const LINE = { height: 12, borderRadius: 4 } as const;

function TimelineRowSkeleton(props: TimelineRowSkeletonProps) {
  const { isLastItem, timelineHeight = 'xl', testID } = props;
  const { iconSize, spacing, timelineSize } = useDesignTheme();
  const line = timelineSize[timelineHeight];
  const height = iconSize.l.height + (isLastItem ? 0 : spacing.xs + line);
  return (
    <Box flexDirection="row" gap="s" minHeight={height}>
      <Box alignItems="center" width={iconSize.l.width}>
        <CircleWell size="l" skeleton testID={`${testID}-timeline-skeleton-icon-circle-well`} />
        {isLastItem ? null : (
          <Box
            flexGrow={1}
            width={2}
            minHeight={line}
            marginVertical="tiny"
            borderRadius={1}
            backgroundColor="backgroundTertiary"
            testID={`${testID}-skeleton-timeline`}
          />
        )}
      </Box>
      <Box flex={1} gap="xs" paddingTop="tiny" paddingBottom={isLastItem ? 'none' : 'm'}>
        <Skeleton {...LINE} width="25%" testID={`${testID}-skeleton-header`} />
        <Skeleton {...LINE} width="30%" testID={`${testID}-skeleton-subheader`} />
      </Box>
    </Box>
  );
}
