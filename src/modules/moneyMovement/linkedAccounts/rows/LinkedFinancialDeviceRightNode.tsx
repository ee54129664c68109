import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankPlaidDevice } from '@/domain/financialDevices/deviceKinds';
import { DeviceState, type FinancialDevice } from '@/domain/financialDevices/endpoints';
import { RowAction } from './RowAction';
import '@/domain/transfers/texts/strings';
import '../strings';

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
