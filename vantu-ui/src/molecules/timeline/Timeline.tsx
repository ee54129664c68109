import { Box, type BoxProps } from '../../atoms/Box';
import type { ColorKey } from '../../theme/colors';
import { getProductColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';
import { positionKey } from '../../utils/positionKey';
import { type TimelineItem, TimelineRow, type TimelineRowProps } from './TimelineRow';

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

interface TimelineExpandableProps extends BoxProps {
  items: readonly TimelineItem[];
  /** Stands above the items and never ends the timeline. */
  leadingItem?: TimelineItem;
  linkText: string;
  isExpanded?: boolean;
  onShowToggle?: () => void;
  completeColor?: ColorKey;
  product?: ProductName;
}

const MOST_UNFOLDED = 3;

/** A timeline that hides its middle behind a link when it is long. Whoever shows it unfolds it. */
export function TimelineExpandable(props: TimelineExpandableProps) {
  const {
    items,
    leadingItem,
    linkText,
    isExpanded,
    onShowToggle,
    completeColor,
    product = 'Brand',
    ...rest
  } = props;
  const link: TimelineItem = {
    header: linkText,
    linkHeader: true,
    linkHeaderProductColor: getProductColor({ product, variant: 'Primary' }).themeColorKey,
    onPress: onShowToggle,
    testID: 'timeline-expandable-clickable-text',
  };
  const isFolded = !isExpanded && items.length > MOST_UNFOLDED;
  const shown = isFolded ? [...items.slice(0, 1), link, ...items.slice(-1)] : items;
  return (
    <Box paddingVertical="m" {...rest}>
      {leadingItem ? <TimelineRow {...leadingItem} completeColor={completeColor} /> : null}
      {shown.map((item, index) => (
        <TimelineRow
          key={positionKey(item.header, index)}
          {...item}
          completeColor={completeColor}
          isLastItem={index === shown.length - 1}
        />
      ))}
    </Box>
  );
}
