import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { QuickAmountSelector } from '@/components/paySheet/QuickAmountSelector';
import { toCurrencyFormat } from '@/core/format/currency';
import { useModal } from '@/core/hooks/useModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OSN_MAX_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';
import { formatDeviceName, formatDeviceSubtext } from '@/domain/financialDevices/devices';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { CustomAmountModal } from '../parts/CustomAmountModal';
import { AMOUNT_NAMES, getAmountSelectorConfig } from './amounts';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetRoutes } from './routes';
import './strings';

const TEST_ID = 'credit-card-pay-sheet-choose-amount';

type Props = NativeStackScreenProps<PaySheetRoutes, 'ChooseAmount'>;

/** How much to pay, and from which account. */
export function PaySheetChooseAmountScreen({ navigation }: Props) {
  const { isLoading, amountToPay, paymentSource } = usePaySheet();
  const inDoubt = usePaymentInDoubt({ to: 'credit card', isBusy: false });
  return (
    <ActionSheetScrollLayout
      testID={TEST_ID}
      footer={
        <Button
          color="productCreditCard"
          disabled={!amountToPay || !paymentSource}
          onPress={() => navigation.navigate('Confirm')}
          analytics={['CreditCardPayContinue']}
          testID={`${TEST_ID}-continue`}
        >
          {templateTs1('continue')}
        </Button>
      }
    >
      <Box paddingTop="m" gap="m">
        {isLoading ? <AmountSelectorSkeleton /> : <AmountSelector />}
        {inDoubt ? (
          <Text variant="title-xs-regular" textAlign="center" testID={`${TEST_ID}-in-doubt`}>
            {inDoubt}
          </Text>
        ) : null}
        <Box alignItems="center">
          {isLoading ? (
            <Skeleton width={200} height={44} borderRadius={22} />
          ) : (
            <SelectorPill
              text={
                paymentSource
                  ? templateTs1('creditCardPayFrom', { name: formatDeviceName(paymentSource) })
                  : templateTs1('creditCardPayChooseSource')
              }
              detail={paymentSource && formatDeviceSubtext(paymentSource)}
              onPress={() => navigation.navigate('SelectPaymentMethod')}
              analyticsName="CreditCardPaySource"
              testID={`${TEST_ID}-source`}
            />
          )}
        </Box>
      </Box>
    </ActionSheetScrollLayout>
  );
}

function AmountSelector() {
  const { thresholds, hasCycled, amountToPay, customAmount, choose } = usePaySheet();
  const { isVisible, open, close } = useModal();
  const isCustom = amountToPay?.key === 'CUSTOM';
  const options = getAmountSelectorConfig(thresholds, amountToPay);
  return (
    <>
      <QuickAmountSelector
        options={options.map((option) => ({
          ...option,
          label: toCurrencyFormat(option.value),
          secondaryLabel: templateTs1(AMOUNT_NAMES[option.key]),
        }))}
        onOptionPress={({ key, value }) => choose({ amountToPay: { key, value } })}
        highlightColor="productCreditCardPrimary"
        customOptionLabel={
          isCustom ? toCurrencyFormat(amountToPay.value) : templateTs1('creditCardPayOtherAmount')
        }
        customOptionSelected={isCustom}
        onCustomOptionPress={open}
        accessibilityLabel={templateTs1('creditCardPayChooseAmount')}
        testID={`${TEST_ID}-amounts`}
      />
      {hasCycled ? null : <Hint>{templateTs1('creditCardPayNoStatementYet')}</Hint>}
      {options.some(({ disabled }) => disabled) ? (
        <Hint>
          {templateTs1('creditCardPayMostAtOnce', {
            maximum: toCurrencyFormat(OSN_MAX_PAYMENT_AMOUNT),
          })}
        </Hint>
      ) : null}
      <CustomAmountModal
        isVisible={isVisible}
        title={templateTs1('creditCardPayOtherAmountTitle')}
        balance={thresholds.currentBalance}
        amount={customAmount}
        onSubmit={(value) => {
          choose({ customAmount: value, amountToPay: { key: 'CUSTOM', value } });
          close();
        }}
        onClose={close}
      />
    </>
  );
}

const Hint = ({ children }: { children: string }) => (
  <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
    {children}
  </Text>
);

const BOX = { height: 60, borderRadius: 16 };
const PLACEHOLDERS = ['first', 'second', 'third'];

const AmountSelectorSkeleton = () => (
  <Box gap="xs" testID={`${TEST_ID}-amount-selector-skeleton`}>
    <Box flexDirection="row" gap="xs">
      {PLACEHOLDERS.map((name) => (
        <Skeleton key={name} flex={1} {...BOX} />
      ))}
    </Box>
    <Skeleton {...BOX} />
  </Box>
);
