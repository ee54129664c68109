import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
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

/** The source that a payment begins with: the one wanted, if money can come from it. */
export function useInitialFinancialDevice(wantedId?: string) {
  const user_id = useAppSelector(selectUserId);
  const { data, ...query } = useGetFinancialDevicesQuery(
    { user_id, ...PAYMENT_SOURCES },
    // What a pocket holds changes with each transfer.
    { skip: user_id === '', refetchOnMountOrArgChange: true },
  );
  return {
    ...query,
    devices: data?.data,
    device: data && chooseInitialDevice(data.data, wantedId),
  };
}

/** A device of which perhaps only the id is known. */
export function useFinancialDevice(idOrDevice?: string | FinancialDevice) {
  const id = typeof idOrDevice === 'string' ? idOrDevice : '';
  const {
    data: _last,
    currentData,
    ...status
  } = useGetFinancialDeviceByIdQuery({ financial_device_id: id }, { skip: id === '' });
  return {
    ...status,
    data: typeof idOrDevice === 'string' ? currentData?.financial_device : idOrDevice,
  };
}
