/*
 * Chooses the icon for a payment source. An account that isn't a pocket gets the bank icon in the
 * product's colour. A pocket uses its own icon config when it has one, and otherwise an icon
 * derived from its type.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { GoalIcon } from '@/components/accountIcons/GoalIcon';
import { mapPocketParamsToIcon } from '@/components/accountIcons/PocketIcon';
import { useAppSelector } from '@/core/store/hooks';
import { isPocketDevice } from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';

interface DeviceIconProps {
  device: FinancialDevice;
  testID: string;
}

/** A pocket shows the icon it has elsewhere; every other account is a bank's. */
export function DeviceIcon({ device, testID }: DeviceIconProps) {
  const { productColor = 'contentPrimary' } = useAppSelector(
    selectFinancialDevicesProductConfiguration,
  );
  const { pocket_icon_config, pocket_type } = device;
  if (!isPocketDevice(device)) {
    return <VANTUIcon name="MoneyMovementBank" size="sxl" color={productColor} testID={testID} />;
  }
  // Tested before pocket_type, so a pocket with its own config keeps that look whatever its type.
  if (pocket_icon_config) {
    return <GoalIcon config={pocket_icon_config} size="sxl" testID={testID} />;
  }
  // The service tells no emoji.
  const icon = mapPocketParamsToIcon(pocket_type, true);
  // The mapping can answer 'emoji', which stands for no drawable icon here, so a general one takes
  // its place.
  return (
    <VANTUIcon
      name={icon === 'emoji' ? 'GenericChecking' : icon}
      size="sxl"
      color="accentA"
      testID={testID}
    />
  );
}
