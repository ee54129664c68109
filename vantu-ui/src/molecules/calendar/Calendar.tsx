import { useState } from 'react';
import { sayPressed } from '../../accessibility/sayPressed';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';
import { OWN_COLORS } from '../../theme/styles';
import { positionKey } from '../../utils/positionKey';
import { IconButton } from '../button/IconButton';
import { addMonths, type CalendarDay, getWeeks, toDate, toDayText, toMonth } from './calendarDays';

/** Days are texts such as "2025-09-07". */
interface CalendarProps {
  minDate?: string;
  maxDate?: string;
  /** Its month shows first, unless a day is selected. */
  initialDate?: string;
  defaultSelectedDate?: string;
  /** The first and the last day of a range, of which the calendar selects no day by itself. */
  range?: { start?: string; end?: string };
  onDayPress: (day: CalendarDay) => void;
  formatHeaderDate?: (month: Date) => string;
  /** Stands on a page by itself, and has a frame of its own. */
  standalone?: boolean;
  selectedDateColor?: ColorKey;
  /** That of the selected day, unless another is given. */
  calendarArrowColor?: ColorKey;
  /** Reported for each day that is pressed. */
  analytics?: AnalyticsPair;
  testID?: string;
}

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const FRAME = { borderWidth: 1, borderColor: 'borderPrimary', borderRadius: 12 } as const;

/** A month at a time, to pick a day from. */
export function Calendar(props: CalendarProps) {
  const {
    minDate = '',
    maxDate = '9999',
    defaultSelectedDate,
    range,
    testID,
    formatHeaderDate = nameMonth,
    selectedDateColor = 'accentA',
    calendarArrowColor = selectedDateColor,
    initialDate,
    standalone,
    onDayPress,
    analytics,
  } = props;
  const isEnlarged = useIsEnlarged();
  const [selected, setSelected] = useState(defaultSelectedDate);
  const [month, setMonth] = useState(() => toMonth(defaultSelectedDate ?? initialDate));
  const first = toDayText({ ...month, day: 1 });
  const next = toDayText({ ...addMonths(month, 1), day: 1 });
  const turn = (count: number) => () => setMonth(addMonths(month, count));
  const ends = range ? [range.start, range.end] : [selected];
  const isBetween = (text: string) =>
    Boolean(range?.start && range.end && text > range.start && text < range.end);

  return (
    <Box
      {...(standalone && FRAME)}
      backgroundColor={standalone ? 'backgroundPrimary' : undefined}
      padding={standalone ? 'xs' : undefined}
      testID={testID}
    >
      <MonthHeader
        title={formatHeaderDate(toDate({ ...month, day: 1 }))}
        hasPrevious={minDate < first}
        hasNext={maxDate >= next}
        onPreviousPress={turn(-1)}
        onNextPress={turn(1)}
        arrowColor={calendarArrowColor}
        testID={testID}
      />
      <Box flexDirection="row" aria-hidden>
        {WEEKDAYS.map((name) => (
          <Box key={name} flex={1} alignItems="center" paddingVertical="xs">
            <Text variant="title-xs-regular" color="contentTertiary">
              {isEnlarged ? name.slice(0, 1) : name}
            </Text>
          </Box>
        ))}
      </Box>
      {getWeeks(month).map((week, row) => (
        <Box key={positionKey(first, row)} flexDirection="row" marginBottom="tiny">
          {week.map((day, column) => {
            if (!day) return <Box key={positionKey('gap', column)} flex={1} />;
            const text = toDayText(day);
            return (
              <DayButton
                key={text}
                day={day}
                isSelected={ends.includes(text)}
                isBetween={isBetween(text)}
                disabled={text < minDate || text > maxDate}
                selectedColor={selectedDateColor}
                onPress={() => {
                  setSelected(text);
                  onDayPress(day);
                }}
                analytics={analytics}
                testID={`${testID}-${text}`}
              />
            );
          })}
        </Box>
      ))}
    </Box>
  );
}

const nameMonth = (month: Date) =>
  month.toLocaleDateString('en-US', { month: 'long', year: 'numeric' });

interface MonthHeaderProps {
  title: string;
  /** Where the calendar ends, a button can't be pressed, but readers still tell of it. */
  hasPrevious: boolean;
  hasNext: boolean;
  onPreviousPress: () => void;
  onNextPress: () => void;
  arrowColor: ColorKey;
  testID?: string;
}

const MonthHeader = (props: MonthHeaderProps) => (
  <Box flexDirection="row" alignItems="center" paddingVertical="xs">
    <IconButton
      icon="GenericChevronLeft"
      iconColor={props.hasPrevious ? props.arrowColor : 'contentDisabled'}
      disabled={!props.hasPrevious}
      onPress={props.onPreviousPress}
      accessibilityLabel={getKitString('previousMonth')}
      testID={`${props.testID}-previous`}
    />
    <Box flex={1} alignItems="center" aria-live="polite">
      <Text variant="title-s-bold">{props.title}</Text>
    </Box>
    <IconButton
      icon="GenericChevronRight"
      iconColor={props.hasNext ? props.arrowColor : 'contentDisabled'}
      disabled={!props.hasNext}
      onPress={props.onNextPress}
      accessibilityLabel={getKitString('nextMonth')}
      testID={`${props.testID}-next`}
    />
  </Box>
);

interface DayButtonProps {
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

function DayButton(props: DayButtonProps) {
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
        // The days of an enlarged page stand closer together, and none may lie over another.
        maxWidth={useIsEnlarged() ? '100%' : undefined}
        height={SIDE}
        borderRadius={SIDE / 2}
        alignItems="center"
        justifyContent="center"
        backgroundColor={isSelected ? selectedColor : undefined}
        style={isSelected && OWN_COLORS}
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
