import {
  isBankAccountDevice,
  isBankExternalOrPlaidDevice,
  isPocketDevice,
  isPocketVantuDebitDevice,
  isReadyToPay,
} from './devices';
import type { FinancialDevice } from './endpoints';

const addedAt = ({ created_date = '' }: FinancialDevice): number => Date.parse(created_date) || 0;

/** Pockets first, the default ones before the others; then accounts at other banks, newest first. */
export function sortFinancialDevices(a: FinancialDevice, b: FinancialDevice): number {
  if (isPocketDevice(a) || isPocketDevice(b)) {
    return rankOfPocket(a) - rankOfPocket(b);
  }
  if (!isBankAccountDevice(a) || !isBankAccountDevice(b)) return 0;
  return addedAt(a) < addedAt(b) ? 1 : -1;
}

function rankOfPocket(device: FinancialDevice): number {
  if (!isPocketDevice(device)) return 2;
  return device.pocket_is_default ? 0 : 1;
}

/** What a payment comes from unless the customer says otherwise. */
export function chooseInitialDevice(
  devices: FinancialDevice[],
  wantedId?: string,
): FinancialDevice | undefined {
  const ready = devices.filter(isReadyToPay);
  return (
    ready.find(({ financial_device_id }) => financial_device_id === wantedId) ??
    ready.find(isPocketVantuDebitDevice) ??
    ready
      .filter(isBankExternalOrPlaidDevice)
      .reduce<FinancialDevice | undefined>(
        (newest, device) => (newest && addedAt(newest) >= addedAt(device) ? newest : device),
        undefined,
      )
  );
}
