import { Box, type BoxProps } from '../../atoms/Box';
import { positionKey } from '../../utils/positionKey';
import { TimelineRow } from './TimelineRow';
import type { TimelineItem, TimelineRowProps } from './timelineRowProps';

interface TimelineProps
  extends BoxProps,
    Pick<TimelineRowProps, 'completeColor' | 'timelineHeight'> {
  items: readonly TimelineItem[];
}

/** Steps or events from top to bottom, joined by a line. */
export function Timeline(props: TimelineProps) {
  const { items, completeColor, timelineHeight = 'xl', ...rest } = props;
  return (
    <Box paddingVertical="m" {...rest}>
      {items.map((item, index) => (
        <TimelineRow
          key={positionKey(item.header, index)}
          {...item}
          completeColor={completeColor}
          timelineHeight={timelineHeight}
          isLastItem={index === items.length - 1}
        />
      ))}
    </Box>
  );
}
