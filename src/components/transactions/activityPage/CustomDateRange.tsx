import { isSameYear } from 'date-fns/isSameYear';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDayText } from 'vantu-ui/molecules/calendar/calendarDays';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { readDate } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Days are yyyy-MM-dd. */
export type DayRange = { start?: string; end?: string };

interface CustomDateRangeProps {
  /** What was searched before. */
  initialRange?: DayRange;
  product?: ProductName;
  onSubmit: (start: string, end: string, label: string) => void;
}

/** Asks for the first and the last day to search. */
export function CustomDateRange(props: CustomDateRangeProps) {
  const { initialRange = {}, product, onSubmit } = props;
  const [range, setRange] = useState(initialRange);
  const { start, end } = range;
  return (
    <Box paddingHorizontal="gutter" paddingBottom="l" gap="s">
      <Box flexDirection="row" gap="s" aria-live="polite">
        <Day label={templateTs1('customDateRangeFrom')} day={start} />
        <Day label={templateTs1('customDateRangeTo')} day={end ?? start} />
      </Box>
      <Calendar
        range={range}
        selectedDateColor={product && `product${product}Primary`}
        initialDate={end ?? start}
        maxDate={toDateFormat(currentDate(), 'ln_year_ln_month_ln_day')}
        onDayPress={(day) => setRange(pickDay(range, toDayText(day)))}
        analytics={['TransactionSearchCustomDate']}
        testID="custom-date-range"
      />
      <Button
        color={`product${product ?? 'Brand'}`}
        disabled={!start}
        onPress={() => start && onSubmit(start, end ?? start, getDateFilterLabel(start, end))}
        analytics={['TransactionSearchCustomDateApply']}
        testID="custom-date-range-apply"
      >
        {templateTs1('customRangeApply')}
      </Button>
    </Box>
  );
}

const Day = ({ label, day }: { label: string; day?: string }) => (
  <Box flex={1} backgroundColor="backgroundSecondary" borderRadius={12} padding="s" gap="xtiny">
    <Text variant="title-xs-regular" color="contentSecondary">
      {label}
    </Text>
    <Text variant="title-s-medium" color={day ? 'contentPrimary' : 'contentTertiary'}>
      {day ? toDateFormat(day, 'st_month_sn_day_ln_year') : templateTs1('customDateRangePick')}
    </Text>
  </Box>
);

/** The first day pressed begins a range, the second ends it, whichever comes first; a third begins anew. */
function pickDay({ start, end }: DayRange, day: string): DayRange {
  if (!start || end) return { start: day };
  return day < start ? { start: day, end: start } : { start, end: day };
}

const toLabel = (day: string): string =>
  toDateFormat(
    day,
    isSameYear(readDate(day), currentDate()) ? 'st_month_sn_day' : 'st_month_sn_day_ln_year',
  );

const getDateFilterLabel = (start: string, end = start): string =>
  [...new Set([start, end])].map(toLabel).join(' – ');
