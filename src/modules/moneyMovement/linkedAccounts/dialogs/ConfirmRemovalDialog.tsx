import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';

export interface ConfirmRemovalDialogProps {
  visible: boolean;
  title: string;
  body: string;
  loading: boolean;
  /** The dialog stays until what this returns has settled. */
  onConfirmPress: () => unknown;
  /** Closes the dialog, also after a confirmation. */
  onCancelPress: () => void;
  testID: string;
}

export function ConfirmRemovalDialog(props: ConfirmRemovalDialogProps) {
  const { loading, onConfirmPress, onCancelPress, ...dialog } = props;
  async function confirm() {
    await onConfirmPress();
    onCancelPress();
  }
  return (
    <ConfirmDialog
      {...dialog}
      icon="GenericWarningCircle"
      product="Cash"
      confirmButtonText={templateTs1('continue')}
      onConfirmPress={() => void confirm()}
      confirmButtonLoading={loading}
      confirmButtonAnalytics={['LinkedAccountUnlinkDialogConfirmButton']}
      cancelButtonText={templateTs1('cancel')}
      onCancelPress={onCancelPress}
      cancelButtonDisabled={loading}
      cancelButtonAnalytics={['LinkedAccountUnlinkDialogCancelButton']}
      onCloseButton={loading ? undefined : onCancelPress}
    />
  );
}
