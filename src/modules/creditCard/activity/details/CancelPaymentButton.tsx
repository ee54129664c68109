import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { useCancelPayment } from './useCancelPayment';
import './strings';

type CancelPaymentButtonProps = { payment: CreditCardTransaction; testID: string };

/** Takes back a payment to the card that hasn't been made yet. */
export function CancelPaymentButton({ payment, testID }: CancelPaymentButtonProps) {
  const { showDialog } = useSpeedBumpDialog();
  const { cancel, isCanceling } = useCancelPayment(payment);
  const ask = () =>
    showDialog({
      icon: 'GenericWarningCircle',
      header: templateTs1('creditCardTransactionDetailsCancelPaymentTitle'),
      product: 'CreditCard',
      primaryButton: {
        text: templateTs1('creditCardTransactionDetailsCancelPaymentConfirm'),
        onPress: () => void cancel(),
      },
      secondaryButton: {
        text: templateTs1('creditCardTransactionDetailsCancelPaymentSecondaryButton'),
        onPress: () => {},
      },
      testID: `${testID}-confirmation`,
    });
  return (
    <Box marginVertical="m">
      <Button
        variant="tertiary"
        color="productCreditCard"
        loading={isCanceling}
        onPress={ask}
        analytics={['CreditCardTransactionCancel']}
        testID={`${testID}-button`}
      >
        {templateTs1('creditCardTransactionDetailsCancelPaymentButton')}
      </Button>
    </Box>
  );
}
