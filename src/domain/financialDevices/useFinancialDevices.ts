import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectBankingPockets } from '@/domain/banking/pockets/pocketSelectors';
import { chooseInitialDevice } from './deviceOrder';
import { DeviceState, type FinancialDevice, type FinancialDevicesArgs } from './endpoints';
import { useGetFinancialDeviceByIdQuery, useGetFinancialDevicesQuery } from './financialDevicesApi';

/** Accounts entered by hand from which the credit card can be paid. */
export const CRCD_MANUAL_EXTERNAL_DEVICES_STATES = [DeviceState.Active];

/** The same for linked accounts; those that wait for something are shown with what is left to do. */
export const CRCD_PLAID_DEVICES_STATES = [
  DeviceState.Active,
  DeviceState.SameDayMicroDepositPending,
  DeviceState.AutomaticMicroDepositPending,
  DeviceState.ManualReviewPending,
];

const PAYMENT_SOURCES: Omit<FinancialDevicesArgs, 'user_id'> = {
  device_type: ['BANK_ACCOUNT'],
  pocket: { pocket_is_default: true },
  manual_external: { state: CRCD_MANUAL_EXTERNAL_DEVICES_STATES },
  plaid: { state: CRCD_PLAID_DEVICES_STATES },
};

/** Names pockets as all other screens do; by itself, each person's savings are just "Savings" here. */
function useNamePockets() {
  const pockets = useAppSelector(selectBankingPockets(useAppSelector(selectUserId)));
  return (device: FinancialDevice): FinancialDevice => {
    const pocket = pockets.find(({ pocket_id }) => pocket_id === device.financial_device_id);
    return pocket ? { ...device, account_name: pocket.name } : device;
  };
}

/** What a payment can come from. */
export function useFinancialDevices(kinds: Omit<FinancialDevicesArgs, 'user_id'>) {
  const user_id = useAppSelector(selectUserId);
  const namePocket = useNamePockets();
  const { data, ...query } = useGetFinancialDevicesQuery(
    { user_id, ...kinds },
    // What a pocket holds changes with each transfer.
    { skip: user_id === '', refetchOnMountOrArgChange: true },
  );
  return { ...query, devices: data?.data.map(namePocket) };
}

/** The source that a payment begins with: the one wanted, if money can come from it. */
export function useInitialFinancialDevice(wantedId?: string) {
  const { devices, ...query } = useFinancialDevices(PAYMENT_SOURCES);
  return { ...query, devices, device: devices && chooseInitialDevice(devices, wantedId) };
}

/** A device of which perhaps only the id is known. */
export function useFinancialDevice(idOrDevice?: string | FinancialDevice) {
  const id = typeof idOrDevice === 'string' ? idOrDevice : '';
  const namePocket = useNamePockets();
  const {
    data: _last,
    currentData,
    ...status
  } = useGetFinancialDeviceByIdQuery({ financial_device_id: id }, { skip: id === '' });
  const found = currentData?.financial_device;
  return {
    ...status,
    data: typeof idOrDevice === 'string' ? found && namePocket(found) : idOrDevice,
  };
}
