import { DeviceState, type FinancialDevice } from './endpoints';

export const isBankAccountDevice = ({ device_type }: FinancialDevice): boolean =>
  device_type === 'BANK_ACCOUNT';

const isBankAccountOf = (subtype: FinancialDevice['device_subtype']) => (device: FinancialDevice) =>
  isBankAccountDevice(device) && device.device_subtype === subtype;

export const isPocketDevice = isBankAccountOf('POCKET');
export const isBankPlaidDevice = isBankAccountOf('PLAID');
const isBankExternalDevice = isBankAccountOf('MANUAL_EXTERNAL');

/** Whether it is an account at another bank. */
export const isBankExternalOrPlaidDevice = (device: FinancialDevice): boolean =>
  isBankExternalDevice(device) || isBankPlaidDevice(device);

export const isBankPlaidDevicePending = ({ state }: FinancialDevice): boolean =>
  state === DeviceState.AutomaticMicroDepositPending ||
  state === DeviceState.SameDayMicroDepositPending ||
  state === DeviceState.ManualReviewPending;

/** Whether it is the pocket that the customer spends from. */
export const isPocketVantuDebitDevice = (device: FinancialDevice): boolean =>
  isPocketDevice(device) && device.pocket_type === 'Spending' && device.pocket_is_default === true;
