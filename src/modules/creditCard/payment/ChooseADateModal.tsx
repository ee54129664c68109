/*
 * Shows a calendar in a dialog and reports the pressed day as text. The days on offer run from the
 * first possible payment day to the last, both asked for anew on each render. The chosen day is
 * held by the owner, which passes it in and gets it back changed.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDayText } from 'vantu-ui/molecules/calendar/calendarDays';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getInitialPaymentDate, getLastPaymentDate } from './paymentDays';
import './strings';

interface ChooseADateModalProps {
  isVisible: boolean;
  /** Days are texts such as "2025-09-07". */
  day: string;
  /**
   * One press on a day is enough, there is no button to confirm; the owner closes the dialog.
   */
  onChoose: (day: string) => void;
  onClose: () => void;
}

/** Asks for the day on which the card is paid. */
export const ChooseADateModal = ({ isVisible, day, onChoose, onClose }: ChooseADateModalProps) => (
  <Dialog
    visible={isVisible}
    accessibilityLabel={templateTs1('creditCardPayDateTitle')}
    product="CreditCard"
    onCloseButton={onClose}
    closeButtonAnalytics={['CreditCardPayDateClose']}
    testID="credit-card-pay-date"
  >
    <Box gap="s">
      <DialogTitle>{templateTs1('creditCardPayDateTitle')}</DialogTitle>
      <Calendar
        minDate={getInitialPaymentDate()}
        maxDate={getLastPaymentDate()}
        defaultSelectedDate={day}
        onDayPress={(pressed) => onChoose(toDayText(pressed))}
        selectedDateColor="productCreditCardPrimary"
        analytics={['CreditCardPayDate']}
        testID="credit-card-pay-calendar"
      />
    </Box>
  </Dialog>
);
