/*
 * Shows a dialog with one field and a button, and hands the amount on as a number of dollars. The
 * form keeps the typed text as its only state; the number, the fault and the message are worked
 * out from it on each render, so they can't drift apart. Only an amount without a fault reaches
 * onSubmit. Closing the dialog, also after submitting, is up to the owner.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { toCurrencyFormat } from '@/core/format/currency';
import { FormattedTextInput } from '@/core/forms/inputs/FormattedTextInput';
import { toAmountText } from '@/core/forms/inputs/toAmountText';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getPaymentAmountFault, OSN_MAX_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';
import '@/components/creditCard/strings';

interface CustomAmountModalProps {
  isVisible: boolean;
  title: string;
  /** What the customer owes, where no more than that can be paid. Dollars. */
  balance?: number;
  /** Dollars, as chosen before. */
  amount?: number;
  onSubmit: (amount: number) => void;
  onClose: () => void;
}

/** Takes an amount of the customer's own for a payment to the credit card. */
export const CustomAmountModal = ({ isVisible, onClose, ...form }: CustomAmountModalProps) => (
  <Dialog
    visible={isVisible}
    accessibilityLabel={form.title}
    product="CreditCard"
    onCloseButton={onClose}
    closeButtonAnalytics={['CreditCardCustomAmountClose']}
    testID="credit-card-custom-amount"
  >
    {/* Starts anew each time it opens. */}
    {isVisible ? <AmountForm {...form} /> : null}
  </Dialog>
);

function AmountForm(props: Omit<CustomAmountModalProps, 'isVisible' | 'onClose'>) {
  const { title, amount, balance, onSubmit } = props;
  // No amount, or 0, starts with an empty field; 25.5 starts as "25.5". A later change of the
  // amount prop doesn't touch what is typed.
  const [text, setText] = useState(amount ? String(amount) : '');
  // An empty field counts as 0 here, and "12.50" as 12.5.
  const typed = Number(text);
  const fault = getPaymentAmountFault(typed, balance);
  // May be undefined while there is a fault: then the button is disabled but the field shows no
  // error.
  const refusal = explain(fault, balance);
  const submit = () => {
    // The enter key calls this too, and it isn't held back by the disabled button, so the fault is
    // checked again.
    if (!fault) onSubmit(typed);
  };
  return (
    <Box gap="m" paddingTop="m">
      <DialogTitle>{title}</DialogTitle>
      <FormattedTextInput
        label={templateTs1('creditCardCustomAmountLabel')}
        format={toAmountText}
        value={text}
        onChangeText={setText}
        onEnterKeyPress={submit}
        keyboardType="decimal-pad"
        autoComplete="off"
        autoFocusWithDelay
        isError={refusal !== undefined}
        tooltip={refusal}
        product="CreditCard"
        testID="credit-card-custom-amount-input"
      />
      <Button
        color="productCreditCard"
        disabled={fault !== undefined}
        onPress={submit}
        analytics={['CreditCardCustomAmountSubmit']}
        testID="credit-card-custom-amount-submit"
      >
        {templateTs1('creditCardCustomAmountSubmit')}
      </Button>
    </Box>
  );
}

/** Nothing of an amount that may still become one. */
function explain(fault: ReturnType<typeof getPaymentAmountFault>, balance = 0) {
  if (fault === 'above balance') {
    return templateTs1('creditCardPayAboveCurrent', { current: toCurrencyFormat(balance) });
  }
  return fault === 'above maximum'
    ? templateTs1('creditCardPayAboveMaximum', {
        maximum: toCurrencyFormat(OSN_MAX_PAYMENT_AMOUNT),
      })
    : undefined;
}
