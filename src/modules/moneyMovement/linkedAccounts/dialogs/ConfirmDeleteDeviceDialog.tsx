import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankAccountDevice } from '@/domain/financialDevices/deviceKinds';
import { formatDeviceName } from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { ConfirmRemovalDialog, type ConfirmRemovalDialogProps } from './ConfirmRemovalDialog';
import '../strings';

interface ConfirmDeleteDeviceDialogProps
  extends Omit<ConfirmRemovalDialogProps, 'title' | 'body' | 'onConfirmPress'> {
  device?: FinancialDevice;
  onConfirmPress: (device: FinancialDevice) => unknown;
}

const describe = (device: FinancialDevice) =>
  templateTs1('unlinkAccountSheetRemoveHelperText', {
    accountName: formatDeviceName(device),
    accountNumberLastFour: isBankAccountDevice(device) ? device.account_number_last4 : '',
  });

export function ConfirmDeleteDeviceDialog(props: ConfirmDeleteDeviceDialogProps) {
  const { device, onConfirmPress, ...dialog } = props;
  return (
    <ConfirmRemovalDialog
      {...dialog}
      title={templateTs1('unlinkAccountSheetRemoveText')}
      body={device ? describe(device) : ''}
      onConfirmPress={() => device && onConfirmPress(device)}
    />
  );
}
