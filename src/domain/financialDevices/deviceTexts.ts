import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isBankAccountDevice,
  isBankExternalOrPlaidDevice,
  isPocketDevice,
  isPocketVantuDebitDevice,
} from './deviceKinds';
import type { FinancialDevice } from './endpoints';
import './strings';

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
  return isBankAccountDevice(device)
    ? templateTs1('cardNumberLastFourText', { cardNumberLastFour: device.account_number_last4 })
    : '';
}
