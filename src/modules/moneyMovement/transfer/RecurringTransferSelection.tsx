import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDate } from 'vantu-ui/molecules/calendar/calendarDays';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { FLYOUT_ROW_HEIGHT, FlyoutItem } from '@/components/flyout/FlyoutItem';
import { FlyoutMenu } from '@/components/flyout/FlyoutMenu';
import { useRecurringTransferFlyoutMenuPosition } from '@/components/flyout/menuPositions';
import { OutsidePressPortal } from '@/components/flyout/OutsidePressPortal';
import { currentDate, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY, type TransferFrequency } from '@/domain/banking/endpoints';
import {
  ALLOWABLE_FREQUENCIES,
  isRecurringTransfer,
  type RecurringTransferState,
  withFrequency,
} from '@/domain/transfers/recurringTransfers';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import '../strings';
import './strings';

interface RecurringTransferSelectionProps {
  value: RecurringTransferState;
  onChange: (value: RecurringTransferState) => void;
  /** Money that comes in from a bank can't wait for a paycheck. */
  allowsDirectDeposit: boolean;
  testID: string;
}

type OpenMenu = { name: 'frequency' | 'calendar'; top: number };

const CALENDAR_HEIGHT = 380;
const WIDEST = 400;

/** How often a transfer is made, and from which day on. */
export function RecurringTransferSelection(props: RecurringTransferSelectionProps) {
  const { value, onChange, allowsDirectDeposit, testID } = props;
  const { frequency, startDate } = value;
  const position = useRecurringTransferFlyoutMenuPosition();
  const [openMenu, setOpenMenu] = useState<OpenMenu>();
  const window = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  const width = Math.min(window.width - 2 * spacing.gutter, WIDEST);
  const open = (name: OpenMenu['name']) => () =>
    setOpenMenu({ name, top: position.positionRef.current });
  /** Keeps a menu of this height within the window. */
  const place = (top: number, height: number) =>
    Math.max(Math.min(top, window.height - height - spacing.gutter), spacing.gutter);
  const close = () => position.resetTopPosition(() => setOpenMenu(undefined));

  const choose = (next: TransferFrequency) => {
    onChange({ ...withFrequency(value, next), enabled: isRecurringTransfer(next) });
    close();
  };
  const hasStartDate =
    isRecurringTransfer(frequency) &&
    frequency !== TRANSFER_FREQUENCY.UponDirectDeposit &&
    frequency !== TRANSFER_FREQUENCY.EndOfMonth;
  const frequencies = [TRANSFER_FREQUENCY.OneTime, ...ALLOWABLE_FREQUENCIES].filter(
    (option) => allowsDirectDeposit || option !== TRANSFER_FREQUENCY.UponDirectDeposit,
  );

  return (
    <>
      <Box ref={position.recurringBoxRef}>
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('transferFrequencyHeading')}
          rightColumnPrimaryLabel={TransferFrequencyTextMap[frequency]}
          borderBottom={hasStartDate}
          onPress={() => position.measureRecurringBox(open('frequency'))}
          testID={`${testID}-frequency`}
        />
      </Box>
      {hasStartDate ? (
        <Box ref={position.calendarBoxRef}>
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('transferStartDateHeading')}
            rightColumnPrimaryLabel={
              isSameYearMonthDay(startDate, currentDate())
                ? templateTs1('transferToday')
                : toDateFormat(startDate, 'st_month_sn_day_ln_year')
            }
            onPress={() => position.measureCalendarSelectionBox(open('calendar'))}
            testID={`${testID}-start-date`}
          />
        </Box>
      ) : null}

      <FlyoutMenu
        show={openMenu?.name === 'frequency'}
        accessibilityLabel={templateTs1('transferFrequencyHeading')}
        onDismiss={close}
        top={place(openMenu?.top ?? 0, frequencies.length * FLYOUT_ROW_HEIGHT)}
        right={spacing.gutter}
        width={width}
        testID={`${testID}-menu`}
      >
        {frequencies.map((option) => (
          <FlyoutItem
            key={option}
            labelPrimary={TransferFrequencyTextMap[option]}
            isSelected={option === frequency}
            onPress={() => choose(option)}
            testID={`${testID}-${option}`}
          />
        ))}
      </FlyoutMenu>
      {openMenu?.name === 'calendar' ? (
        <OutsidePressPortal
          accessibilityLabel={templateTs1('transferStartDateHeading')}
          onOutsidePress={close}
        >
          <Box
            position="absolute"
            top={place(openMenu.top, CALENDAR_HEIGHT)}
            alignSelf="center"
            width={width}
          >
            <Calendar
              standalone
              minDate={toDateFormat(currentDate(), 'ln_year_ln_month_ln_day')}
              defaultSelectedDate={toDateFormat(startDate, 'ln_year_ln_month_ln_day')}
              onDayPress={(day) => {
                onChange({ ...value, startDate: toDate(day) });
                close();
              }}
              selectedDateColor="productCashPrimary"
              testID={`${testID}-calendar`}
            />
          </Box>
        </OutsidePressPortal>
      ) : null}
    </>
  );
}
