/*
 * Draws the switch that makes a buy repeat and, while it is on, the rows for how often and from
 * when. No choice is kept here: the value comes from the parent, and each control reports just the
 * field it changes through onChange, to come back with the next render. The rows open action
 * sheets, one for the frequency and one with a calendar for the first day.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDate } from 'vantu-ui/molecules/calendar/calendarDays';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { FrequencySheet } from '@/components/assetTransfer/FrequencySheet';
import { FactCell } from '@/components/FactCell';
import { addToDate, currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoRecurringFrequency } from '@/domain/crypto/endpoints';
import {
  CRYPTO_RECURRING_BUY_FREQUENCIES,
  getCryptoRecurringBuyStartDate,
} from '@/domain/crypto/recurring/recurringBuys';
import '../strings';

/**
 * Frequency and start are kept while isOn is false, so switching off and on again brings back what
 * was chosen before.
 */
export type RecurringBuy = {
  isOn: boolean;
  frequency: CryptoRecurringFrequency;
  /** A day, from its midnight on. */
  start: Date;
};

interface RecurringBuyChoiceProps {
  value: RecurringBuy;
  /**
   * Gets only what changed, so the parent must merge it: { isOn: true } carries neither frequency
   * nor start, and taking it as the whole value would lose both.
   */
  onChange: (changes: Partial<RecurringBuy>) => void;
  /** When in the day the next buys are made, as the back end words it. */
  recurringWindow: string;
  /** A card pays once. */
  isPaidByCard: boolean;
}

const TEST_ID = 'crypto-recurring-buy';

/** Lets a buy repeat by itself: how often, and from which day on. */
export function RecurringBuyChoice(props: RecurringBuyChoiceProps) {
  const { value, onChange, recurringWindow, isPaidByCard } = props;
  const frequencySheet = useSheet();
  const startSheet = useSheet();
  // Both sheets stand outside the part that depends on isOn, so switching the repeat off removes
  // the rows but doesn't unmount the sheets their handles refer to.
  return (
    <>
      <SwitchCell
        leftColumnPrimaryLabel={templateTs1('cryptoRecurringBuyRecurringLabel')}
        value={value.isOn}
        onValueChange={(isOn) => onChange({ isOn })}
        product="Crypto"
        borderBottom={value.isOn}
        analytics={['CryptoRecurringBuySwitch']}
        testID={`${TEST_ID}-toggle-cell`}
      />
      {value.isOn ? (
        <>
          <FactCell
            label={templateTs1('cryptoRecurringBuyFrequencyLabel')}
            value={CRYPTO_RECURRING_BUY_FREQUENCIES[value.frequency]}
            onPress={frequencySheet.openSheet}
            analytics={['CryptoRecurringBuyFrequencyButton']}
            testID={`${TEST_ID}-frequency-cell`}
          />
          <FactCell
            label={templateTs1('cryptoRecurringBuyStartingDateLabel')}
            value={getCryptoRecurringBuyStartDate(value.start)}
            onPress={startSheet.openSheet}
            analytics={['CryptoRecurringBuyStartingButton']}
            isLast
            testID={`${TEST_ID}-starting-cell`}
          />
          <Text variant="body-s-regular" color="contentTertiary" marginTop="xs" marginBottom="s">
            {templateTs1('cryptoRecurringBuyDisclaimer', { recurringWindow })}
            {isPaidByCard ? ` ${templateTs1('cryptoRecurringBuyCardDisclaimer')}` : ''}
          </Text>
        </>
      ) : null}
      <FrequencySheet
        sheet={frequencySheet}
        title={templateTs1('cryptoRecurringBuyFrequencyLabel')}
        frequencies={CRYPTO_RECURRING_BUY_FREQUENCIES}
        selected={value.frequency}
        onSelect={(frequency) => onChange({ frequency })}
        product="Crypto"
        event="CryptoRecurringBuyFrequencySheet"
        testID={`${TEST_ID}-frequency-sheet`}
      />
      <StartingDateSheet
        sheet={startSheet}
        selected={value.start}
        onSelect={(start) => onChange({ start })}
      />
    </>
  );
}

/**
 * The calendar's limits, its selected day and the analytics value all go through this one format.
 * A change to it has to suit the calendar's props as well.
 */
const toDayText = (day: Date) => toDateFormat(day, 'ln_year_ln_month_ln_day');

interface StartingDateSheetProps {
  /**
   * Made by the parent with useSheet, so that the parent's row can open the sheet and a tapped day
   * can close it from in here.
   */
  sheet: ReturnType<typeof useSheet>;
  selected: Date;
  onSelect: (value: Date) => void;
}

/** Any day from today to a year from now. */
function StartingDateSheet({ sheet, selected, onSelect }: StartingDateSheetProps) {
  // Read at each render and used for both limits, so the first and the last day on offer are
  // always a year apart and move on together.
  const today = currentDate();
  const testID = `${TEST_ID}-starting-sheet`;
  return (
    <ActionSheet
      actionSheetRef={sheet.actionSheetRef}
      enableDynamicSizing
      headerText={templateTs1('cryptoRecurringBuyStartingDateSheetHeader')}
      analytics={['CryptoStartingDateBottomSheet']}
      testID={testID}
    >
      <Box paddingHorizontal="gutter">
        <Calendar
          standalone
          minDate={toDayText(today)}
          maxDate={toDayText(addToDate(today, { years: 1 }))}
          initialDate={toDayText(selected)}
          defaultSelectedDate={toDayText(selected)}
          formatHeaderDate={(month) => toDateFormat(month, 'lt_month_ln_year')}
          selectedDateColor="productCryptoPrimary"
          calendarArrowColor="white"
          onDayPress={(day) => {
            // The calendar hands over its own form of a day, while start is a Date, hence the
            // conversion. The previousValue in the analytics still holds the day selected before
            // this tap, as it was set when the sheet rendered.
            onSelect(toDate(day));
            // A tap is the whole choice, with no button to confirm it, so the sheet has to be
            // closed here.
            sheet.closeSheet();
          }}
          analytics={['CryptoRecurringStartingDate', { previousValue: toDayText(selected) }]}
          testID={`${testID}-calendar`}
        />
      </Box>
    </ActionSheet>
  );
}
