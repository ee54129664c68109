import type { ProductName } from 'vantu-ui/theme/productNames';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';

interface OptOutDialogProps {
  isVisible: boolean;
  isLoading: boolean;
  bonus?: number;
  product: ProductName;
  onConfirm: () => void;
  onCancel: () => void;
}

export function OptOutDialog(props: OptOutDialogProps) {
  const { bonus } = props;
  return (
    <ConfirmDialogModal
      isVisible={props.isVisible}
      product={props.product}
      icon="GenericWarningCircle"
      header={templateTs1('activationChecklistOptOutHeader')}
      primaryBody={
        bonus
          ? templateTs1('activationChecklistOptOutBodyWithBonus', {
              bonus: safeToCurrencyFormat({ value: bonus, includeCents: false }),
            })
          : templateTs1('activationChecklistOptOutBody')
      }
      // Staying is the main way on.
      confirmButtonText={templateTs1('activationChecklistOptOutCancel')}
      onConfirmPress={props.onCancel}
      cancelButtonText={templateTs1('activationChecklistOptOutConfirm')}
      cancelButtonLoading={props.isLoading}
      onCancelPress={props.onConfirm}
      testID="activation-checklist-opt-out"
    />
  );
}
