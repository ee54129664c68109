import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankPlaidDevice, isBankPlaidDevicePending } from '@/domain/financialDevices/deviceKinds';
import { formatDeviceName, formatDeviceSubtext } from '@/domain/financialDevices/devices';
import { DeviceState, type FinancialDevice } from '@/domain/financialDevices/endpoints';
import { BankRow } from './BankRow';
import { LinkedFinancialDeviceRightNode } from './LinkedFinancialDeviceRightNode';
import '../strings';

export type DevicePress = {
  device: FinancialDevice;
  operation: 'remove' | 'verify';
  /** What there is to verify. */
  plaidState?: string;
};

interface LinkedFinancialDeviceProps {
  device: FinancialDevice;
  onDevicePress: (press: DevicePress) => void;
}

const NOTES = new Map<string | undefined, string>([
  [DeviceState.SameDayMicroDepositPending, 'financialDeviceVerificationNeeded'],
  [DeviceState.ManualReviewPending, 'financialDeviceManualReviewNeeded'],
]);

function pressOf(device: FinancialDevice): DevicePress | undefined {
  const { state } = device;
  if (!isBankPlaidDevice(device) || state === DeviceState.Active) {
    return { device, operation: 'remove' };
  }
  return NOTES.has(state) ? { device, operation: 'verify', plaidState: state } : undefined;
}

export function LinkedFinancialDevice({ device, onDevicePress }: LinkedFinancialDeviceProps) {
  const testID = `linked-financial-device-${device.financial_device_id}`;
  const noteKey = isBankPlaidDevice(device) ? NOTES.get(device.state) : undefined;
  const press = pressOf(device);
  return (
    <BankRow
      isPending={isBankPlaidDevice(device) && isBankPlaidDevicePending(device)}
      leftColumnPrimaryLabel={formatDeviceName(device)}
      leftColumnSecondaryLabel={formatDeviceSubtext(device)}
      leftColumnTertiaryLabel={noteKey && templateTs1(noteKey)}
      RightmostColumn={
        <LinkedFinancialDeviceRightNode device={device} testID={`${testID}-action`} />
      }
      onPress={press && (() => onDevicePress(press))}
      testID={testID}
    />
  );
}
