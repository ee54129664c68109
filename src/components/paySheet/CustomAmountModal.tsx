/*
 * Lets the customer type an amount in a dialog and passes it on only when it can be paid. The
 * dialog mounts its form while visible, the form keeps the typed text, and the number, the refusal
 * and the state of the button are all worked out from that text on each render.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { readTypedAmount, typeValue } from 'vantu-ui/molecules/currency/typedAmount';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { AmountTextInput } from '@/core/forms/inputs/AmountTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** All in dollars. */
export interface CustomAmount {
  /** As chosen before. */
  amount?: number;
  /** Why an amount can't be paid. */
  getRefusal: (amount: number) => string | undefined;
  /**
   * Called only with an amount of at least 0.01 for which `getRefusal` gave undefined. Closing the
   * dialog afterwards is left to the caller.
   */
  onSubmit: (amount: number) => void;
}

interface CustomAmountModalProps extends CustomAmount {
  isVisible: boolean;
  title: string;
  product: ProductName;
  onClose: () => void;
}

/** Takes an amount of the customer's own. */
export const CustomAmountModal = ({ isVisible, onClose, ...form }: CustomAmountModalProps) => (
  <Dialog
    visible={isVisible}
    accessibilityLabel={form.title}
    product={form.product}
    onCloseButton={onClose}
    closeButtonAnalytics={['CustomAmountClose']}
    testID="custom-amount"
  >
    {/* Starts anew each time it opens. */}
    {isVisible ? <AmountForm {...form} /> : null}
  </Dialog>
);

/**
 * One cent, in dollars.
 */
const LEAST = 0.01;

function AmountForm(props: Omit<CustomAmountModalProps, 'isVisible' | 'onClose'>) {
  const { title, product, amount, getRefusal, onSubmit } = props;
  // The earlier amount is read only when the form mounts; a later change of `amount` doesn't
  // overwrite what is being typed.
  const [text, setText] = useState(typeValue(amount ?? 0));
  const typed = readTypedAmount(text);
  // Runs on every render, also for amounts below a cent, so it should be quick and free of side
  // effects. If it returns undefined for 0, the field shows no error, yet the button stays
  // disabled because 0 is less than 0.01.
  const refusal = getRefusal(typed);
  // Nothing is said of an amount that may still become one.
  const canSubmit = refusal === undefined && typed >= LEAST;
  // The Enter key comes here without passing the button, so its disabled state isn't enough and
  // the check is repeated.
  const submit = () => {
    if (canSubmit) onSubmit(typed);
  };
  return (
    <Box gap="m" paddingTop="m">
      <DialogTitle>{title}</DialogTitle>
      <AmountTextInput
        label={templateTs1('paySheetCustomAmountLabel')}
        value={text}
        onChangeText={setText}
        onEnterKeyPress={submit}
        isError={refusal !== undefined}
        tooltip={refusal}
        product={product}
        testID="custom-amount-input"
      />
      <Button
        color={getProductButtonColor(product)}
        disabled={!canSubmit}
        onPress={submit}
        analytics={['CustomAmountSubmit']}
        testID="custom-amount-submit"
      >
        {templateTs1('paySheetCustomAmountSubmit')}
      </Button>
    </Box>
  );
}
