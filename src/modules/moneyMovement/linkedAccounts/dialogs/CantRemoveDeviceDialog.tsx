import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface CantRemoveDeviceDialogProps {
  visible: boolean;
  hideDialog: () => void;
  testID: string;
}

export const CantRemoveDeviceDialog = ({ hideDialog, ...dialog }: CantRemoveDeviceDialogProps) => (
  <ConfirmDialog
    {...dialog}
    icon="GenericWarningCircle"
    product="Cash"
    title={templateTs1('financialDeviceUnlinkUnableHeader')}
    body={templateTs1('financialDeviceUnlinkUnableBodyDefault')}
    confirmButtonText={templateTs1('okay')}
    onConfirmPress={hideDialog}
    confirmButtonAnalytics={['CantDeleteDeviceDialogConfirmButton']}
    onCloseButton={hideDialog}
  />
);
