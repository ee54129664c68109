/*
 * Turns the shared sheet state into the props of the amount page: the amounts on offer, a field
 * for the customer's own, notes, the paying account and the button that leads on. A choice is
 * written back with choose, and the provider then works out isPayable, which decides whether the
 * choice still shows as selected and whether the customer can continue. The account is picked on a
 * page of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { AmountPage } from '@/components/paySheet/AmountPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OSN_MAX_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';
import {
  formatDeviceName,
  formatDeviceSubtext,
  isPocketDevice,
} from '@/domain/financialDevices/devices';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { getAmountRefusal } from '../parts/getAmountRefusal';
import { AMOUNT_NAMES, getAmountSelectorConfig } from './amounts';
import { describeEarlierPayment } from './earlierPayments';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetNavigation } from './routes';
import './strings';

/** How much to pay, and from which account. */
export function PaySheetChooseAmountScreen() {
  const navigation = useNavigation<PaySheetNavigation>();
  const {
    owed,
    thresholds,
    balance,
    left,
    earlier,
    hasCycled,
    isPayable,
    amountToPay,
    customAmount,
    paymentSource,
    choose,
  } = usePaySheet();
  const inDoubt = usePaymentInDoubt({ to: 'credit card', isBusy: false });
  // A choice that can't be paid any more is left out, so no option looks selected while the button
  // is disabled.
  const options = getAmountSelectorConfig(thresholds, isPayable ? amountToPay : undefined);
  // Undefined means nothing was chosen yet, which calls for no note.
  const mustChooseAnew = amountToPay !== undefined && !isPayable;
  // An unknown balance isn't taken for nothing owed; 0 and a credit such as -20 are.
  const owesNothing = balance !== undefined && balance <= 0;
  return (
    <AmountPage
      product="CreditCard"
      title={templateTs1('creditCardPayChooseAmount')}
      owed={owed}
      options={options.map((option) => ({
        ...option,
        label: toCurrencyFormat(option.value),
        secondaryLabel: templateTs1(AMOUNT_NAMES[option.key]),
      }))}
      onChoose={({ key, value }) => choose({ amountToPay: { key, value, left, earlier } })}
      custom={{
        isChosen: isPayable && amountToPay?.key === 'CUSTOM',
        amount: customAmount,
        // Held against all that is owed today, as isStillPayable does, so that an accepted amount
        // isn't dropped at once.
        getRefusal: (amount) => getAmountRefusal(amount, balance),
        // left and earlier record what the customer saw: chosen with 300 left, the amount stops
        // being payable once only 200 is left. customAmount is kept apart so that it survives the
        // choice of another option.
        onSubmit: (value) =>
          choose({ customAmount: value, amountToPay: { key: 'CUSTOM', value, left, earlier } }),
      }}
      notes={[
        mustChooseAnew ? templateTs1('creditCardPayOwedChanged') : undefined,
        owesNothing ? templateTs1('creditCardPayNothingOwed') : undefined,
        hasCycled || owesNothing ? undefined : templateTs1('creditCardPayNoStatementYet'),
        options.some(({ disabled }) => disabled)
          ? templateTs1('creditCardPayMostAtOnce', {
              maximum: toCurrencyFormat(OSN_MAX_PAYMENT_AMOUNT),
            })
          : undefined,
        ...earlier.map(describeEarlierPayment),
        inDoubt,
      ]}
      payer={{
        text: paymentSource
          ? templateTs1('creditCardPayFrom', { name: formatDeviceName(paymentSource) })
          : templateTs1('creditCardPayChooseSource'),
        detail:
          paymentSource &&
          (isPocketDevice(paymentSource)
            ? formatDeviceSubtext(paymentSource)
            : paymentSource.account_number_last4),
        onPress: () => navigation.navigate('SelectPaymentMethod'),
      }}
      button={{
        text: templateTs1('continue'),
        leadsOn: true,
        disabled: !isPayable || !paymentSource,
        onPress: () => navigation.navigate('Confirm'),
        analytics: ['CreditCardPayContinue'],
      }}
      testID="credit-card-pay-sheet-choose-amount"
    />
  );
}
