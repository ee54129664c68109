import { templateTs1 } from '@/core/strings/templateTs1';
import type { LinkedAccountStatus } from '@/domain/banking/endpoints';
import {
  formatDeviceName,
  formatDeviceSubtext,
  isBankPlaidDevice,
  isBankPlaidDevicePending,
} from '@/domain/financialDevices/devices';
import { DeviceState, type FinancialDevice } from '@/domain/financialDevices/endpoints';
import { isExpired } from '@/domain/transfers/accounts/linkedAccountRules';
import { BankRow, RowAction } from './LinkedAccountRows';
import '@/domain/transfers/texts/strings';
import './strings';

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

export function LinkedFinancialDevice({ device, onDevicePress }: LinkedFinancialDeviceProps) {
  const testID = `linked-financial-device-${device.financial_device_id}`;
  const noteKey = isBankPlaidDevice(device) ? NOTES.get(device.state) : undefined;
  const press = pressOf(device);
  return (
    <BankRow
      isPending={isBankPlaidDevice(device) && isBankPlaidDevicePending(device)}
      leftColumnPrimaryLabel={formatDeviceName(device)}
      leftColumnSecondaryLabel={[
        formatDeviceSubtext(device),
        isExpired({ status: device.state as LinkedAccountStatus }) && templateTs1('expired'),
      ]
        .filter(Boolean)
        .join(' - ')}
      leftColumnTertiaryLabel={noteKey && templateTs1(noteKey)}
      RightmostColumn={
        <LinkedFinancialDeviceRightNode device={device} testID={`${testID}-action`} />
      }
      onPress={press && (() => onDevicePress(press))}
      testID={testID}
    />
  );
}

function pressOf(device: FinancialDevice): DevicePress | undefined {
  const { state } = device;
  if (!isBankPlaidDevice(device) || state === DeviceState.Active) {
    return { device, operation: 'remove' };
  }
  return NOTES.has(state) ? { device, operation: 'verify', plaidState: state } : undefined;
}

interface LinkedFinancialDeviceRightNodeProps {
  device: FinancialDevice;
  testID: string;
}

export function LinkedFinancialDeviceRightNode(props: LinkedFinancialDeviceRightNodeProps) {
  const { device, testID } = props;
  switch (isBankPlaidDevice(device) ? device.state : DeviceState.Active) {
    case DeviceState.Active:
      return <RowAction label={templateTs1('linkedAccountsUnlinkButton')} testID={testID} />;
    case DeviceState.SameDayMicroDepositPending:
      return <RowAction label={templateTs1('verify')} testID={testID} />;
    case DeviceState.ManualReviewPending:
      return <RowAction label={templateTs1('learnMore')} testID={testID} />;
    case DeviceState.AutomaticMicroDepositPending:
      return <RowAction label={templateTs1('pending')} isLink={false} testID={testID} />;
    default:
      return <RowAction isLink={false} testID={testID} />;
  }
}
