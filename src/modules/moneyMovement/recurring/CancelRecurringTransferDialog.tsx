import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';
import type { ShownRecurringTransfer } from './useRecurringTransfers';

interface CancelRecurringTransferDialogProps {
  transfer: ShownRecurringTransfer;
  visible: boolean;
  onCancelTransfer: () => void;
  onKeep: () => void;
}

export function CancelRecurringTransferDialog(props: CancelRecurringTransferDialogProps) {
  const { amount, from, to } = props.transfer;
  return (
    <ConfirmDialog
      visible={props.visible}
      icon="GenericWarningCircle"
      product="Cash"
      title={templateTs1('recurringTransferCancelDialogTitle')}
      body={templateTs1('recurringTransferCancelDialogBody', {
        amount: toCurrencyFormat(amount),
        from: from.name,
        to: to.name,
      })}
      onCloseButton={props.onKeep}
      closeButtonAnalytics={['CancelRecurringTransferDialogClose']}
      buttons={
        <>
          <Button
            color="productCash"
            onPress={props.onCancelTransfer}
            analytics={['CancelRecurringTransferConfirmButton']}
            testID="recurring-cancel-confirm"
          >
            {templateTs1('recurringTransferCancelDialogConfirm')}
          </Button>
          <Button
            variant="tertiary"
            color="productCash"
            onPress={props.onKeep}
            analytics={['CancelRecurringTransferKeepButton']}
            testID="recurring-cancel-keep"
          >
            {templateTs1('recurringTransferCancelDialogKeep')}
          </Button>
        </>
      }
      testID="recurring-cancel-dialog"
    />
  );
}
