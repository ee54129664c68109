import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DeviceState, type FinancialDevice } from './endpoints';
import './strings';

export const isBankAccountDevice = ({ device_type }: FinancialDevice): boolean =>
  device_type === 'BANK_ACCOUNT';

const isBankAccountOf = (subtype: FinancialDevice['device_subtype']) => (device: FinancialDevice) =>
  isBankAccountDevice(device) && device.device_subtype === subtype;

export const isPocketDevice = isBankAccountOf('POCKET');
export const isBankPlaidDevice = isBankAccountOf('PLAID');
export const isBankExternalDevice = isBankAccountOf('MANUAL_EXTERNAL');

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

/** Whether money can come from it now; an outside account may still have to be checked. */
export const isReadyToPay = (device: FinancialDevice): boolean =>
  isPocketDevice(device) || device.state === DeviceState.Active;

/** Empty for a card. */
export function formatDeviceName(device: FinancialDevice): string {
  const { institution_name, account_name = '' } = device;
  if (isPocketVantuDebitDevice(device)) return templateTs1('vantuDebit');
  if (isPocketDevice(device)) return account_name;
  return isBankExternalOrPlaidDevice(device) ? (institution_name ?? account_name) : '';
}

/** What a pocket holds, or how the number of another account ends. */
export function formatDeviceSubtext(device: FinancialDevice): string {
  if (isPocketDevice(device)) {
    const value = device.available_balance ?? device.balance;
    return safeToCurrencyFormat({ value, includeCents: true, defaultValue: '' });
  }
  return isBankAccountDevice(device) && device.account_number_last4
    ? templateTs1('cardNumberLastFourText', { cardNumberLastFour: device.account_number_last4 })
    : '';
}

export const formatDeviceNameWithNumber = (device: FinancialDevice): string =>
  isBankExternalOrPlaidDevice(device)
    ? [formatDeviceName(device), device.account_number_last4].filter(Boolean).join(' ')
    : formatDeviceName(device);
