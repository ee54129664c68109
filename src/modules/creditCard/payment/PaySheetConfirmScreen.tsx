/*
 * Lists amount, account and day, each of which can still be changed, and makes the payment. Amount
 * and account are changed on other pages, the day in a dialog on this one, and all three are read
 * from the shared sheet state. Once the payment is made, a second dialog covers the page, and its
 * button closes the whole sheet.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { ConfirmPage } from '@/components/paySheet/ConfirmPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { useModal } from '@/core/hooks/useModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatDeviceNameWithNumber } from '@/domain/financialDevices/devices';
import { ConfirmationModal } from '../parts/ConfirmationModal';
import { ChooseADateModal } from './ChooseADateModal';
import { usePaySheet } from './PaySheetContext';
import { formatPaymentDay, isPaidNow, namePaymentDay } from './paymentDays';
import { getPaymentHints } from './paymentHints';
import type { PaySheetRoutes } from './routes';
import { useCreditCardMakeAPayment } from './useCreditCardMakeAPayment';
import './strings';

const TEST_ID = 'credit-card-pay-sheet-confirm';

/** The payment at a glance, before it is made. */
export function PaySheetConfirmScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<PaySheetRoutes>>();
  const paySheet = usePaySheet();
  const { amountToPay, isPayable, paymentSource, paymentDate, choose, closePaySheet } = paySheet;
  const dateChoice = useModal();
  // isMade opens the final dialog and keeps the button disabled, so that it can't be pressed
  // again; the hints are held back from the moment the payment is under way.
  const { pay, canPay, isBusy, isMade } = useCreditCardMakeAPayment();
  // Picks the wording of button and dialog and goes to pay as well, so what is said and what is
  // asked for agree.
  const isNow = isPaidNow(paymentDate);
  // The 0 only fills the text: without a chosen amount isPayable is false and the button disabled.
  const amount = toCurrencyFormat(amountToPay?.value ?? 0);
  return (
    <ConfirmPage
      product="CreditCard"
      parts={[
        {
          id: 'amount',
          title: templateTs1('creditCardPayAmountLabel'),
          value: amount,
          // Goes back to the page already in the stack, and takes away those above it.
          onPress: () => navigation.popTo('ChooseAmount'),
        },
        {
          id: 'source',
          title: templateTs1('creditCardPaySourceLabel'),
          value: paymentSource ? formatDeviceNameWithNumber(paymentSource) : '',
          onPress: () => navigation.navigate('SelectPaymentMethod'),
        },
        {
          id: 'date',
          title: templateTs1('creditCardPayDateLabel'),
          value: namePaymentDay(paymentDate),
          onPress: dateChoice.open,
        },
      ]}
      notes={isBusy || isMade ? [] : getPaymentHints(paySheet)}
      button={{
        text: templateTs1(isNow ? 'creditCardPayNowButton' : 'creditCardPayScheduleButton', {
          amount,
        }),
        disabled: !canPay || !isPayable || isMade,
        isBusy,
        onPress: () => pay(isNow),
        analytics: ['CreditCardPayConfirm'],
      }}
      testID={TEST_ID}
    >
      <ChooseADateModal
        isVisible={dateChoice.isVisible}
        day={paymentDate}
        onChoose={(chosen) => {
          // Merged into the other choices; a day before the first possible one would be replaced
          // by that one.
          choose({ paymentDate: chosen });
          dateChoice.close();
        }}
        onClose={dateChoice.close}
      />
      <ConfirmationModal
        isVisible={isMade}
        icon="GenericCheckCircle"
        title={templateTs1(isNow ? 'creditCardPayMadeTitle' : 'creditCardPayScheduledTitle', {
          amount,
        })}
        subtitle={templateTs1(isNow ? 'creditCardPayMadeText' : 'creditCardPayScheduledText', {
          day: formatPaymentDay(paymentDate),
        })}
        primaryButtonTitle={templateTs1('done')}
        primaryButtonOnPress={closePaySheet}
        testID={`${TEST_ID}-made`}
      />
    </ConfirmPage>
  );
}
