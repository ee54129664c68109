import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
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

type Props = NativeStackScreenProps<PaySheetRoutes, 'Confirm'>;

/** The payment at a glance, before it is made. */
export function PaySheetConfirmScreen({ navigation }: Props) {
  const paySheet = usePaySheet();
  const { amountToPay, paymentSource, paymentDate, choose, closePaySheet } = paySheet;
  const dateChoice = useModal();
  const { pay, canPay, isMade } = useCreditCardMakeAPayment();
  const isNow = isPaidNow(paymentDate);
  const amount = toCurrencyFormat(amountToPay?.value ?? 0);
  return (
    <ActionSheetScrollLayout
      testID={TEST_ID}
      footer={
        <Button
          color="productCreditCard"
          disabled={!canPay || isMade}
          onPress={() => pay(isNow)}
          analytics={['CreditCardPayConfirm']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1(isNow ? 'creditCardPayNowButton' : 'creditCardPayScheduleButton', {
            amount,
          })}
        </Button>
      }
    >
      <Box paddingBottom="m">
        <Row
          title={templateTs1('creditCardPayAmountLabel')}
          value={amount}
          onPressValue={() => navigation.popTo('ChooseAmount')}
          testID="amount"
        />
        <Row
          title={templateTs1('creditCardPaySourceLabel')}
          value={paymentSource ? formatDeviceNameWithNumber(paymentSource) : ''}
          onPressValue={() => navigation.navigate('SelectPaymentMethod')}
          testID="source"
        />
        <Row
          title={templateTs1('creditCardPayDateLabel')}
          value={namePaymentDay(paymentDate)}
          onPressValue={dateChoice.open}
          testID="date"
        />
        {getPaymentHints(paySheet).map((hint) => (
          <Text key={hint} variant="title-xs-regular" color="contentSecondary" marginTop="s">
            {hint}
          </Text>
        ))}
      </Box>
      <ChooseADateModal
        isVisible={dateChoice.isVisible}
        day={paymentDate}
        onChoose={(chosen) => {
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
    </ActionSheetScrollLayout>
  );
}

interface RowProps {
  title: string;
  value: string;
  onPressValue: () => void;
  testID: string;
}

/** One side of the payment; a press on it leads to where it is changed. */
const Row = ({ title, value, onPressValue, ...props }: RowProps) => {
  const testID = `${TEST_ID}-${props.testID}`;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={56}
      borderBottomWidth={1}
      borderColor="borderSecondary"
    >
      <Text variant="title-s-bold" testID={testID}>
        {title}
      </Text>
      <Box flex={1} alignItems="flex-end">
        <Link
          label={value}
          accessibilityLabel={`${title}, ${value}`}
          variant="title-s-medium"
          product="CreditCard"
          onPress={onPressValue}
          testID={`${testID}-value`}
        />
      </Box>
    </Box>
  );
};
