import { useNavigation } from '@react-navigation/native';
import { AmountPage } from '@/components/paySheet/AmountPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getPaymentMethodLast4,
  getPaymentMethodName,
  isBankAccount,
} from '@/domain/payLater/paymentMethods';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getAmountSelectorConfig } from './amountOptions';
import { describePaymentsOnTheirWay } from './describePaymentsOnTheirWay';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetNavigation } from './routes';
import { useMakeLoanPayment } from './useMakeLoanPayment';
import './strings';

/** How much to pay and with what, ready to be paid at once. */
export function PaymentScreen() {
  const navigation = useNavigation<PaySheetNavigation>();
  const {
    owed,
    loan,
    amounts,
    methods,
    settlementOption,
    setSettlementOption,
    mustChooseAnew,
    paymentMethod,
  } = usePaySheet();
  const { pay, canPay, isBusy, isMade } = useMakeLoanPayment();
  const inDoubt = usePaymentInDoubt({ to: 'loan', isBusy });
  return (
    <AmountPage
      product="Loans"
      title={templateTs1('paymentSheetMakeAPaymentTitle')}
      owed={owed}
      options={getAmountSelectorConfig(amounts, settlementOption)}
      onChoose={({ option }) => setSettlementOption(option)}
      notes={[
        amounts.length === 0 ? templateTs1('paymentSheetNothingToPay') : undefined,
        mustChooseAnew && !isBusy && !isMade ? templateTs1('transferOwedChangedText') : undefined,
        describePaymentsOnTheirWay(loan),
        inDoubt,
        paymentMethod && isBankAccount(paymentMethod)
          ? templateTs1('paymentSheetFromBank')
          : undefined,
      ]}
      payer={{
        text: paymentMethod
          ? templateTs1('paymentSheetPayWith', { name: getPaymentMethodName(paymentMethod) })
          : templateTs1('paymentSheetChooseMethod'),
        detail: paymentMethod && getPaymentMethodLast4(paymentMethod),
        isLoading: methods.isLoading,
        onPress: () => navigation.navigate('AccountSelection'),
      }}
      button={{
        text: settlementOption?.amount
          ? templateTs1('paymentSheetMakeAPaymentButtonLabel', {
              amount: toCurrencyFormat(settlementOption.amount),
            })
          : templateTs1('paymentSheetMakeAPaymentButtonEmptyStateLabel'),
        disabled: !canPay,
        isBusy,
        onPress: pay,
        analytics: ['PayLaterPaySheetPayButton'],
      }}
      testID="pay-later-pay-sheet-payment"
    />
  );
}
