import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { sayPressed } from '../filters/sayPressed';
import { type CalendarDay, toDate } from './calendarDays';

interface CalendarDayButtonProps {
  day: CalendarDay;
  isSelected: boolean;
  /** Lies between the ends of a range. */
  isBetween: boolean;
  disabled: boolean;
  selectedColor: ColorKey;
  onPress: () => void;
  analytics?: AnalyticsPair;
  testID?: string;
}

const SIDE = 40;

const describe = (day: CalendarDay) =>
  toDate(day).toLocaleDateString('en-US', {
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  });

export function CalendarDayButton(props: CalendarDayButtonProps) {
  const { day, isSelected, isBetween, disabled, selectedColor, onPress, analytics, testID } = props;
  const color = isSelected ? 'primaryB' : 'contentPrimary';
  return (
    <Box
      flex={1}
      alignItems="center"
      backgroundColor={isBetween ? 'backgroundTertiary' : undefined}
    >
      <PressableContainer
        {...sayPressed(isSelected)}
        width={SIDE}
        height={SIDE}
        borderRadius={SIDE / 2}
        alignItems="center"
        justifyContent="center"
        backgroundColor={isSelected ? selectedColor : undefined}
        disabled={disabled}
        onPress={onPress}
        analytics={analytics}
        accessibilityLabel={describe(day)}
        testID={testID}
      >
        <Text variant="title-s-regular" color={disabled ? 'gray500' : color}>
          {String(day.day)}
        </Text>
      </PressableContainer>
    </Box>
  );
}
