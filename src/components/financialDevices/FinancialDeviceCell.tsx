/*
 * Shows one bank account as a row, and decides which accounts get a row at all. The list filters
 * with hasCell, and the cell applies it again and draws nothing when it fails. An account under
 * check goes to PendingDeviceCell, another one to a row with a checkmark. Both report through the
 * same onPress, where `operation` tells the presses apart.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { useAppSelector } from '@/core/store/hooks';
import {
  formatDeviceName,
  formatDeviceSubtext,
  isBankAccountDevice,
  isBankPlaidDevice,
  isBankPlaidDevicePending,
  isReadyToPay,
} from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import { DeviceIcon } from './DeviceIcon';
import { type DeviceToCheck, PendingDeviceCell } from './PendingDeviceCell';

/** What a press on a device asks for: to pay from it, or to finish its check. */
export type DevicePress =
  { operation: 'select'; device: FinancialDevice; newSelectedValue: boolean } | DeviceToCheck;

interface FinancialDeviceCellProps {
  device: FinancialDevice;
  onPress: (press: DevicePress) => void;
  /**
   * Has no effect on an account that is still under check, as its row has no checkmark.
   */
  isSelected?: boolean;
  showBorder?: boolean;
}

/**
 * The kind is tested first, so only a Plaid account can count as pending.
 */
const isPending = (device: FinancialDevice) =>
  isBankPlaidDevice(device) && isBankPlaidDevicePending(device);

/**
 * Also serves as the list of kinds that hasCell accepts: an entry added here lets accounts of that
 * kind through once they are ready to pay.
 */
const KINDS = {
  POCKET: { event: 'FinancialDeviceBankAccountPocketCell', suffix: 'pocket' },
  MANUAL_EXTERNAL: { event: 'FinancialDeviceBankAccountExternalCell', suffix: 'external' },
  PLAID: { event: 'FinancialDeviceBankAccountPlaidCell', suffix: 'plaid' },
};

/** Cards, and accounts of kinds or in states that we don't know, can't be picked. */
export const hasCell = (device: FinancialDevice): boolean =>
  isBankAccountDevice(device) &&
  (device.device_subtype ?? '') in KINDS &&
  (isReadyToPay(device) || isPending(device));

/** One account that a payment can come from, or could once it is checked. */
export function FinancialDeviceCell(props: FinancialDeviceCellProps) {
  const { device, onPress, isSelected = false, showBorder } = props;
  const { analyticsContext, product } = useAppSelector(selectFinancialDevicesProductConfiguration);
  const { device_subtype } = device;
  const cellID = `device-cell-${device.financial_device_id}-bank-account`;
  // hasCell already turns away a missing subtype, because '' is no key of KINDS. The second test
  // narrows the type for the lookup below.
  if (!hasCell(device) || !device_subtype) return null;
  // Has to come before the selectable row, or an account under check could be chosen to pay from.
  if (isPending(device)) {
    return (
      <PendingDeviceCell
        device={device}
        onPress={onPress}
        showBorder={showBorder}
        testID={`${cellID}-plaid`}
      />
    );
  }
  const { event, suffix } = KINDS[device_subtype];
  // A pocket with the id 7 gives "device-cell-7-bank-account-pocket".
  const testID = `${cellID}-${suffix}`;
  return (
    <RightCheckmarkCell
      LeftmostColumn={<DeviceIcon device={device} testID={`${testID}-icon`} />}
      LeftColumnPrimary={
        <Text variant="title-s-bold" numberOfLines={1} testID={`${testID}-left-col-1`}>
          {formatDeviceName(device)}
        </Text>
      }
      leftColumnSecondaryLabel={formatDeviceSubtext(device)}
      selected={isSelected}
      onChange={(newSelectedValue) => onPress({ operation: 'select', device, newSelectedValue })}
      product={product}
      borderBottom={showBorder}
      analytics={[event, { context: analyticsContext }]}
      testID={testID}
    />
  );
}
