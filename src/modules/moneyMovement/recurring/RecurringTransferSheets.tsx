/*
 * Holds the pages of the transfer sheet that deal with repetition: the summary, the choice of a
 * frequency and the choice of a first day. They share one state through useTransferSheet; the
 * summary reads it and opens the other two, which update it and go back. FrequencyPage and
 * FirstDayPage do the actual work and take their analytics name from outside, while the two thin
 * sheets around them pick that name by whether money goes out or comes in.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDate } from 'vantu-ui/molecules/calendar/calendarDays';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import { FactCell } from '@/components/FactCell';
import { addToDate, currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY, type TransferFrequency } from '@/domain/banking/endpoints';
import { ALLOWABLE_FREQUENCIES, withFrequency } from '@/domain/transfers/recurringTransfers';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { SheetConfirmButton } from '../sheets/SheetConfirm';
import { type SheetPageName, useTransferSheet } from '../sheets/TransferSheetContext';
import { AccountFactCells, describeTransferDay } from './RecurringTransferFacts';
import { toTransferSide } from './useRecurringTransfers';
import './strings';
import '../strings';

/** A recurring transfer as it will be set up, with the ways to its frequency and its first day. */
export function RecurringTransferDetailsSheet() {
  const { isRecurrent, isTransferRequestLoading, ...sheet } = useTransferSheet();
  const { frequency, startDate } = sheet.recurringTransferState;
  // These two frequencies leave no day to pick, so the start date cell loses its press handler for
  // them. Its value still goes through describeTransferDay, which gives a text for a direct
  // deposit and a date for the end of the month.
  const hasChosenDay =
    frequency !== TRANSFER_FREQUENCY.UponDirectDeposit &&
    frequency !== TRANSFER_FREQUENCY.EndOfMonth;
  // Builds the press handler during render. While a transfer request is loading it yields
  // undefined, so neither cell leads away to a page that could change the transfer being sent.
  const open = (name: SheetPageName) =>
    isTransferRequestLoading ? undefined : () => sheet.openPage({ name, params: { isRecurrent } });

  return (
    <ActionSheetScrollLayout
      footer={<SheetConfirmButton label={templateTs1('recurringTransferConfirmButton')} isReady />}
      testID="recurring-details"
    >
      <FactCell
        label={templateTs1('recurringTransferAmountLabel')}
        value={toCurrencyFormat(sheet.transferAmount)}
      />
      <AccountFactCells
        from={toTransferSide(sheet.fromAccount)}
        to={toTransferSide(sheet.toAccount)}
      />
      <FactCell
        label={templateTs1('transferFrequencyHeading')}
        value={TransferFrequencyTextMap[frequency]}
        onPress={open('RecurringTransferFrequencySheet')}
        analytics={['RecurringTransferFrequencyCell']}
        testID="recurring-details-frequency"
      />
      <FactCell
        label={templateTs1('transferStartDateHeading')}
        value={describeTransferDay(frequency, startDate)}
        onPress={hasChosenDay ? open('RecurringTransferDateSelectorSheet') : undefined}
        analytics={['RecurringTransferStartDateCell']}
        isLast
        testID="recurring-details-start-date"
      />
      <Text variant="body-s-regular" color="contentSecondary" marginTop="xs">
        {templateTs1('recurringTransferCancelAnyTimeText')}
      </Text>
    </ActionSheetScrollLayout>
  );
}

/** How often the money moves. */
export function RecurringTransferFrequencySheet() {
  // Decides which frequencies are offered and under which analytics name, and leaves the list
  // itself to FrequencyPage. The direction of the money drives both.
  const { isMoneyOut, setRecurringTransferState } = useTransferSheet();
  return (
    <FrequencyPage
      // Money that comes in from a bank can't wait for a paycheck.
      frequencies={ALLOWABLE_FREQUENCIES.filter(
        (frequency) => isMoneyOut || frequency !== TRANSFER_FREQUENCY.UponDirectDeposit,
      )}
      texts={TransferFrequencyTextMap}
      onChoose={(frequency) =>
        setRecurringTransferState((state) => withFrequency(state, frequency))
      }
      analyticsName={isMoneyOut ? 'RecurringTransferMoneyFrequency' : 'RecurringAddMoneyFrequency'}
    />
  );
}

interface FrequencyPageProps {
  frequencies: TransferFrequency[];
  /**
   * Needs a text for every TransferFrequency, even for those that the frequencies list leaves out.
   */
  texts: Record<TransferFrequency, string>;
  /**
   * Has to store the choice itself, because FrequencyPage does no more than report it and go back.
   */
  onChoose: (frequency: TransferFrequency) => void;
  analyticsName: string;
  /** Whether a choice counts as recurring; otherwise the whole sheet does or doesn't. */
  countsAsRecurrent?: (frequency: TransferFrequency) => boolean;
}

/** Lets the customer choose one of the frequencies, and goes back. */
export function FrequencyPage(props: FrequencyPageProps) {
  // The optional countsAsRecurrent affects the analytics alone. If it returns false, false is
  // sent, since the fallback to the sheet's isRecurrent applies just when there is no answer at
  // all.
  const { frequencies, texts, onChoose, analyticsName, countsAsRecurrent } = props;
  const { isRecurrent, product, goBack, recurringTransferState } = useTransferSheet();
  const previousValue = recurringTransferState.frequency;
  return (
    <ActionSheetScrollLayout testID="recurring-frequency">
      <Box role="radiogroup">
        {frequencies.map((frequency, index) => (
          <RightCheckmarkCell
            key={frequency}
            leftColumnPrimaryLabel={texts[frequency]}
            selected={frequency === previousValue}
            borderBottom={index < frequencies.length - 1}
            onChange={() => {
              // The choice is handed over before going back, so the page underneath has the new
              // frequency to show.
              onChoose(frequency);
              goBack();
            }}
            product={product}
            analytics={[
              analyticsName,
              {
                isRecurrent: countsAsRecurrent?.(frequency) ?? isRecurrent,
                previousValue,
                selectedValue: frequency,
              },
            ]}
            testID={`recurring-frequency-${frequency}`}
          />
        ))}
      </Box>
    </ActionSheetScrollLayout>
  );
}

/**
 * Keeps the calendar day and drops the time, so 14:30 and midnight of the same day give the same
 * text for the calendar's limits and selection.
 */
const toDayText = (day: Date) => toDateFormat(day, 'ln_year_ln_month_ln_day');

/**
 * The hook call sits inside the JSX but still runs on every render, as hooks must; it can't be
 * moved into one branch of the condition.
 */
export const RecurringTransferDateSelectorSheet = () => (
  <FirstDayPage
    analyticsName={
      useTransferSheet().isMoneyOut
        ? 'RecurringTransferMoneyStartingDate'
        : 'RecurringAddMoneyStartingDate'
    }
  />
);

/** On which day the money moves for the first time. */
export function FirstDayPage({ analyticsName }: Pick<FrequencyPageProps, 'analyticsName'>) {
  const { isRecurrent, product, goBack, ...sheet } = useTransferSheet();
  const previousValue = toDayText(sheet.recurringTransferState.startDate);
  // Read anew on each render, and both limits derive from it. If today is February 3, 2028, the
  // calendar runs from that day to February 3, 2029, with both ends open to choice.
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
          // Replaces the start date and keeps the rest of the state, including the frequency. The
          // pressed day becomes a midnight, so the time of day of the earlier start date is lost.
          sheet.setRecurringTransferState((state) => ({ ...state, startDate: toDate(day) }));
          goBack();
        }}
        analytics={[analyticsName, { isRecurrent, previousValue }]}
        testID="recurring-calendar"
      />
    </ActionSheetScrollLayout>
  );
}
