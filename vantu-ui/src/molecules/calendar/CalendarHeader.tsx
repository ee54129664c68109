import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { getKitString } from '../../strings/getKitString';
import { IconButton } from '../button/IconButton';

interface CalendarHeaderProps {
  title: string;
  /** Absent where the calendar ends. */
  onPreviousPress?: () => void;
  onNextPress?: () => void;
  testID?: string;
}

const arrowColor = (onPress?: () => void) => (onPress ? 'accentA' : 'contentDisabled');

export const CalendarHeader = (props: CalendarHeaderProps) => (
  <Box flexDirection="row" alignItems="center" paddingVertical="xs">
    <IconButton
      icon="GenericChevronLeft"
      iconColor={arrowColor(props.onPreviousPress)}
      disabled={!props.onPreviousPress}
      onPress={props.onPreviousPress}
      accessibilityLabel={getKitString('previousMonth')}
      testID={`${props.testID}-previous`}
    />
    <Box flex={1} alignItems="center" aria-live="polite">
      <Text variant="title-s-bold">{props.title}</Text>
    </Box>
    <IconButton
      icon="GenericChevronRight"
      iconColor={arrowColor(props.onNextPress)}
      disabled={!props.onNextPress}
      onPress={props.onNextPress}
      accessibilityLabel={getKitString('nextMonth')}
      testID={`${props.testID}-next`}
    />
  </Box>
);
