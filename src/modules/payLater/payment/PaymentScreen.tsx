import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { QuickAmountSelector } from '@/components/paySheet/QuickAmountSelector';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getPaymentMethodLast4,
  getPaymentMethodName,
  isBankAccount,
} from '@/domain/payLater/paymentMethods';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getAmountSelectorConfig } from './amountOptions';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetRoutes } from './routes';
import { useMakeLoanPayment } from './useMakeLoanPayment';
import '@/core/layout/strings';
import './strings';

const TEST_ID = 'pay-later-pay-sheet-payment';

type Props = NativeStackScreenProps<PaySheetRoutes, 'Payment'>;

/** How much to pay and with what, ready to be paid at once. */
export function PaymentScreen({ navigation }: Props) {
  const { amounts, settlementOption } = usePaySheet();
  const { pay, canPay, isBusy } = useMakeLoanPayment();
  const inDoubt = usePaymentInDoubt({ to: 'loan', isBusy });
  if (amounts.hasFailed && !amounts.isLoading) {
    return (
      <ActionSheetScrollLayout testID={`${TEST_ID}-layout`}>
        <ListMessage
          title={templateTs1('paymentSheetLoadFailed')}
          text={templateTs1('loadFailedText')}
          buttonText={templateTs1('loadFailedRetry')}
          buttonColor={getProductButtonColor('Loans')}
          onPress={amounts.retry}
          testID={`${TEST_ID}-failed`}
        />
      </ActionSheetScrollLayout>
    );
  }
  return (
    <ActionSheetScrollLayout
      testID={`${TEST_ID}-layout`}
      footer={
        <Button
          color={getProductButtonColor('Loans')}
          disabled={!canPay || amounts.isLoading}
          loading={isBusy}
          onPress={pay}
          analytics={['PayLaterPaySheetPayButton']}
          testID={`${TEST_ID}-pay-button`}
        >
          {settlementOption?.amount
            ? templateTs1('paymentSheetMakeAPaymentButtonLabel', {
                amount: toCurrencyFormat(settlementOption.amount),
              })
            : templateTs1('paymentSheetMakeAPaymentButtonEmptyStateLabel')}
        </Button>
      }
    >
      <Box flex={1} justifyContent="center" gap="m" paddingVertical="s">
        <AmountRow />
        {inDoubt ? <Hint>{inDoubt}</Hint> : null}
        <PaymentMethodSelector onPress={() => navigation.navigate('AccountSelection')} />
      </Box>
    </ActionSheetScrollLayout>
  );
}

function AmountRow() {
  const { amounts, settlementOption, setSettlementOption } = usePaySheet();
  if (amounts.isLoading) return <QuickAmountSelectorSkeleton />;
  if (amounts.list.length === 0) return <Hint>{templateTs1('paymentSheetNothingToPay')}</Hint>;
  return (
    <QuickAmountSelector
      options={getAmountSelectorConfig(amounts.list, settlementOption)}
      onOptionPress={({ option }) => setSettlementOption(option)}
      highlightColor="productLoansPrimary"
      showCustomOption={false}
      accessibilityLabel={templateTs1('paymentSheetMakeAPaymentTitle')}
      testID={`${TEST_ID}-quick-amount-selector`}
    />
  );
}

/** What the payment is made with, and the way to another card or account. */
function PaymentMethodSelector({ onPress }: { onPress: () => void }) {
  const { methods, paymentMethod } = usePaySheet();
  if (methods.isLoading) {
    return (
      <Box alignItems="center">
        <Skeleton width="75%" height={44} borderRadius={22} />
      </Box>
    );
  }
  return (
    <Box alignItems="center" gap="xs">
      <SelectorPill
        text={
          paymentMethod
            ? templateTs1('paymentSheetPayWith', { name: getPaymentMethodName(paymentMethod) })
            : templateTs1('paymentSheetChooseMethod')
        }
        detail={paymentMethod && getPaymentMethodLast4(paymentMethod)}
        onPress={onPress}
        analyticsName="PayLaterPaySheetPaymentMethod"
        testID="payment-method-selector"
      />
      {paymentMethod && isBankAccount(paymentMethod) ? (
        <Hint>{templateTs1('paymentSheetFromBank')}</Hint>
      ) : null}
    </Box>
  );
}

const Hint = ({ children }: { children: string }) => (
  <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
    {children}
  </Text>
);

const QuickAmountSelectorSkeleton = () => (
  <Box flexDirection="row" gap="xs" testID={`${TEST_ID}-amounts-skeleton`}>
    <Skeleton flex={1} height={60} borderRadius={16} />
    <Skeleton flex={1} height={60} borderRadius={16} />
  </Box>
);
