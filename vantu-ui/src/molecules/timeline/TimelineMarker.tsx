import { Box } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { CircleWell } from '../CircleWell';
import type { TimelineRowProps } from './timelineRowProps';

/** The circle that stands for a step, and the line to the next one. */
export function TimelineMarker(props: TimelineRowProps) {
  const { icon, wellColor = 'backgroundTertiary', isPending, isLastItem, timeline = true } = props;
  const { timelineHeight = 'xl', completeColor = 'contentPrimary', testID } = props;
  const reached = isPending ? 'backgroundTertiary' : completeColor;
  const { iconSize, timelineSize } = useDesignTheme();
  return (
    <Box alignItems="center" width={iconSize.l.width}>
      <Box height={iconSize.l.height} justifyContent="center">
        {icon ? (
          <CircleWell size="l" color={wellColor}>
            <VANTUIcon
              name={icon}
              size="s"
              color={props.iconColor ?? completeColor}
              testID={`${testID}-icon`}
            />
          </CircleWell>
        ) : (
          <CircleWell size="s" color={props.noIconFillColor ?? reached} />
        )}
      </Box>
      {timeline && !isLastItem ? (
        <Box
          flexGrow={1}
          width={2}
          minHeight={timelineSize[timelineHeight]}
          marginVertical="tiny"
          borderRadius={1}
          backgroundColor={reached}
          testID={`${testID}-timeline`}
        />
      ) : null}
    </Box>
  );
}
