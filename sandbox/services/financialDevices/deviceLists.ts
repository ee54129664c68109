import type { FinancialDevice } from '../../../src/domain/financialDevices/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import {
  deviceIdOf,
  linkedAccountsOf,
  type OutsideAccount,
} from '../banking/outside/linkedAccounts.ts';
import { pocketsOf, toReply } from '../banking/pockets/pockets.ts';

/** Accounts whose numbers were typed; the other two kinds are those of the banking service. */
export const manualDevicesOf = perCustomer((): FinancialDevice[] => []);

const pocketDevicesOf = (customer: Customer): FinancialDevice[] =>
  pocketsOf(customer)
    .map(toReply)
    .map((pocket) => ({
      financial_device_id: pocket.pocket_id,
      device_type: 'BANK_ACCOUNT',
      device_subtype: 'POCKET',
      state: 'ACTIVE',
      account_name: pocket.name,
      pocket_type: pocket.type,
      pocket_is_default: pocket.is_default,
      pocket_icon_config: pocket.pocket_icon_config,
      balance: pocket.balance,
      available_balance: pocket.available_balance,
    }));

export const toDevice = (account: OutsideAccount): FinancialDevice => ({
  financial_device_id: deviceIdOf(account.linked_account_id),
  device_type: 'BANK_ACCOUNT',
  device_subtype: 'PLAID',
  state: account.status,
  institution_name: account.plaid_institution_name,
  account_name: account.account_name,
  account_number_last4: account.account_number_last_four,
  created_date: new Date(account.linkedAt ?? Date.UTC(2025, 0)).toISOString(),
});

export const devicesOf = (customer: Customer): FinancialDevice[] => [
  ...pocketDevicesOf(customer),
  ...linkedAccountsOf(customer).map(toDevice),
  ...manualDevicesOf(customer),
];

export function requireDevice(customer: Customer, id: string | undefined): FinancialDevice {
  const device = devicesOf(customer).find(({ financial_device_id }) => financial_device_id === id);
  if (!device) throw notFound('FINANCIAL_DEVICE_NOT_FOUND');
  return device;
}
