import { Box } from '../../atoms/Box';
import { CellChevron } from '../../atoms/CellChevron';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { TIMELINE } from '../../theme/lists';
import { OWN_COLORS } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { CircleWell } from '../CircleWell';

/** One step of a timeline, as screens give it. */
export interface TimelineItem {
  header?: string;
  subheader?: string;
  subHeaderTextColor?: ColorKey;
  testID?: string;
  /** Marks a step that is done, has failed or needs attention; a step still ahead has none. */
  icon?: IconName;
  iconColor?: ColorKey;
  /** Fills the marker behind the icon. */
  wellColor?: ColorKey;
  /** Fills the marker of a step without an icon. */
  noIconFillColor?: ColorKey;
  isPending?: boolean;
  /** Whether a line leads on to the next step. */
  timeline?: boolean;
  chevron?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  hasDisabledStyle?: boolean;
  linkHeader?: boolean;
  linkHeaderProductColor?: ColorKey;
  isHeaderMultiLine?: boolean;
}

export interface TimelineRowProps extends TimelineItem {
  completeColor?: ColorKey;
  isLastItem?: boolean;
  timelineHeight?: keyof typeof TIMELINE.timelineSize;
}

/** One step of a timeline. */
export function TimelineRow(props: TimelineRowProps) {
  const {
    header,
    subheader,
    chevron,
    onPress,
    disabled,
    isHeaderMultiLine,
    testID,
    subHeaderTextColor = 'contentSecondary',
    isLastItem,
    hasDisabledStyle,
  } = props;
  return (
    <PressableContainer
      accessible={Boolean(onPress)}
      flexDirection="row"
      gap="s"
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    >
      <TimelineMarker {...props} />
      <Box flex={1} paddingBottom={isLastItem ? 'none' : 'm'}>
        <Text
          variant="title-s-medium"
          color={headerColor(props)}
          numberOfLines={isHeaderMultiLine ? undefined : 1}
          testID={`${testID}-header`}
        >
          {header}
        </Text>
        {subheader ? (
          <Text
            variant="title-xs-regular"
            color={hasDisabledStyle ? 'contentTertiary' : subHeaderTextColor}
            testID={`${testID}-subheader`}
          >
            {subheader}
          </Text>
        ) : null}
      </Box>
      {chevron ? (
        <Box height={24} justifyContent="center">
          <CellChevron testID={testID} />
        </Box>
      ) : null}
    </PressableContainer>
  );
}

function headerColor(props: TimelineRowProps): ColorKey {
  if (props.hasDisabledStyle) return 'contentTertiary';
  if (props.linkHeader) return props.linkHeaderProductColor ?? 'contentLink';
  return props.isPending ? 'contentSecondary' : 'contentPrimary';
}

/** The circle that stands for a step, and the line to the next one. */
function TimelineMarker(props: TimelineRowProps) {
  const {
    icon,
    wellColor = 'backgroundTertiary',
    isPending,
    isLastItem,
    timeline = true,
    timelineHeight = 'xl',
    completeColor = 'contentPrimary',
    testID,
    iconColor,
    noIconFillColor,
  } = props;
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
              color={iconColor ?? completeColor}
              testID={`${testID}-icon`}
            />
          </CircleWell>
        ) : (
          <CircleWell size="s" color={noIconFillColor ?? reached} />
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
          style={OWN_COLORS}
          testID={`${testID}-timeline`}
        />
      ) : null}
    </Box>
  );
}
