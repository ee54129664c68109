import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDate } from 'vantu-ui/molecules/calendar/calendarDays';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import { addToDate, currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { useTransferSheet } from '../sheets/TransferSheetContext';

const toDayText = (day: Date) => toDateFormat(day, 'ln_year_ln_month_ln_day');

/** On which day the money moves for the first time. */
export function RecurringTransferDateSelectorSheet() {
  const { direction, isRecurrent, product, goBack, ...sheet } = useTransferSheet();
  const previousValue = toDayText(sheet.recurringTransferState.startDate);
  const today = currentDate();
  return (
    <ActionSheetScrollLayout testID="recurring-start-date">
      <Calendar
        minDate={toDayText(today)}
        maxDate={toDayText(addToDate(today, { years: 1 }))}
        defaultSelectedDate={previousValue}
        formatHeaderDate={(month) => toDateFormat(month, 'lt_month_ln_year')}
        selectedDateColor={getProductColor({ product, variant: 'Primary' }).themeColorKey}
        onDayPress={(day) => {
          sheet.setRecurringTransferState((state) => ({ ...state, startDate: toDate(day) }));
          goBack();
        }}
        analytics={[
          direction === 'to'
            ? 'RecurringTransferMoneyStartingDate'
            : 'RecurringAddMoneyStartingDate',
          { isRecurrent, previousValue },
        ]}
        testID="recurring-calendar"
      />
    </ActionSheetScrollLayout>
  );
}
