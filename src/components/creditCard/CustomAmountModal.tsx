/*
 * Lets the customer type a payment amount and hands it to onSubmit as a number of dollars.
 * AmountForm is mounted only while the dialog is visible, so text typed earlier is dropped on
 * closing and the next opening starts from amount. The form keeps the text and derives the number
 * and its limits on each render; toAmountText trims input, for example "$1,234.567" to "1234.56".
 * Closing after a submit is left to the caller, through isVisible.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { toCurrencyFormat } from '@/core/format/currency';
import { FormattedTextInput } from '@/core/forms/inputs/FormattedTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OSN_MAX_PAYMENT_AMOUNT, OSN_MIN_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';
import './strings';

interface CustomAmountModalProps {
  isVisible: boolean;
  /** Dollars, as chosen before. */
  amount?: number;
  onSubmit: (amount: number) => void;
  onClose: () => void;
}

/** Takes an amount of the customer's own for a payment to the credit card. */
export const CustomAmountModal = ({ isVisible, onClose, ...form }: CustomAmountModalProps) => (
  <Dialog
    visible={isVisible}
    accessibilityLabel={templateTs1('creditCardCustomAmountTitle')}
    product="CreditCard"
    onCloseButton={onClose}
    closeButtonAnalytics={['CreditCardCustomAmountClose']}
    testID="credit-card-custom-amount"
  >
    {/* Starts anew each time it opens. */}
    {isVisible ? <AmountForm {...form} /> : null}
  </Dialog>
);

function AmountForm({ amount, onSubmit }: Pick<CustomAmountModalProps, 'amount' | 'onSubmit'>) {
  // Kept as text, since a number would lose a point just typed: "12." would become 12. An amount
  // of 0, or none, starts the field empty.
  const [text, setText] = useState(amount ? String(amount) : '');
  // Empty text gives 0 and a lone point gives NaN. NaN fails both comparisons below, so it is
  // neither too much nor ready.
  const typed = Number(text);
  // Only this is flagged as an error; too little merely disables the button, as small numbers are
  // passed through while typing.
  const isTooMuch = typed > OSN_MAX_PAYMENT_AMOUNT;
  const isReady = typed >= OSN_MIN_PAYMENT_AMOUNT && !isTooMuch;
  const submit = () => {
    // The enter key calls submit too, whatever the button's state, so the limits are checked here
    // as well.
    if (isReady) onSubmit(typed);
  };
  return (
    <Box gap="m" paddingTop="m">
      <DialogTitle>{templateTs1('creditCardCustomAmountTitle')}</DialogTitle>
      <FormattedTextInput
        label={templateTs1('creditCardCustomAmountLabel')}
        format={toAmountText}
        value={text}
        onChangeText={setText}
        onEnterKeyPress={submit}
        keyboardType="decimal-pad"
        autoComplete="off"
        autoFocusWithDelay
        isError={isTooMuch}
        tooltip={
          isTooMuch
            ? templateTs1('creditCardCustomAmountLimit', {
                maximum: toCurrencyFormat(OSN_MAX_PAYMENT_AMOUNT),
              })
            : undefined
        }
        product="CreditCard"
        testID="credit-card-custom-amount-input"
      />
      <Button
        color="productCreditCard"
        disabled={!isReady}
        onPress={submit}
        analytics={['CreditCardCustomAmountSubmit']}
        testID="credit-card-custom-amount-submit"
      >
        {templateTs1('creditCardCustomAmountSubmit')}
      </Button>
    </Box>
  );
}

/** Dollars with at most two digits for the cents. */
const toAmountText = (text: string): string =>
  /^\d{0,6}(\.\d{0,2})?/.exec(text.replace(/[^\d.]/g, ''))?.[0] ?? '';
