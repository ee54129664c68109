import type { Ref } from 'react';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDate } from 'vantu-ui/molecules/calendar/calendarDays';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { addToDate, currentDate, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  /** Absent for today. */
  day?: Date;
  onChoose: (day: Date | undefined) => void;
  actionSheetRef: Ref<SheetHandle>;
  closeSheet: () => void;
}

/** Holds a month that spreads over six weeks. */
const SHEET_HEIGHT = 480;

const toDayText = (day: Date) => toDateFormat(day, 'ln_year_ln_month_ln_day');

/** On which day the money leaves: today, or within a year. */
export function PaymentDaySheet({ day, onChoose, actionSheetRef, closeSheet }: Props) {
  const title = templateTs1('billPayDaySheetTitle');
  const { height } = useThemedWindowDimensions();
  const today = currentDate();
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={[Math.min(height, SHEET_HEIGHT)]}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={['BillPayDaySheet']}
      testID="bill-pay-day-sheet"
    >
      <ActionSheetScrollLayout testID="bill-pay-day-layout">
        <Calendar
          minDate={toDayText(today)}
          maxDate={toDayText(addToDate(today, { years: 1 }))}
          defaultSelectedDate={toDayText(day ?? today)}
          onDayPress={(pressed) => {
            const date = toDate(pressed);
            onChoose(isSameYearMonthDay(date, currentDate()) ? undefined : date);
            closeSheet();
          }}
          selectedDateColor="productCashPrimary"
          testID="bill-pay-calendar"
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
