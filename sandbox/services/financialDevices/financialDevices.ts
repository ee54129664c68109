import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  FINANCIAL_DEVICES_BASE_URL,
  type FinancialDevice,
  type FinancialDevicesReply,
} from '../../../src/domain/financialDevices/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { del, get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/calendar.ts';
import { linkedAccountsOf } from '../banking/outside/linkedAccounts.ts';
import { unlink } from '../banking/outside/unlink.ts';
import { pocketsOf, toReply } from '../banking/pockets/pockets.ts';

const pocketDevicesOf = (customer: Customer): FinancialDevice[] =>
  pocketsOf(customer)
    .map(toReply)
    .map(({ pocket_id, name, type, is_default, balance, available_balance }) => ({
      financial_device_id: pocket_id,
      device_type: 'BANK_ACCOUNT',
      device_subtype: 'POCKET',
      state: 'ACTIVE',
      account_name: name,
      pocket_type: type,
      pocket_is_default: is_default,
      balance,
      available_balance,
    }));

const linkedDevicesOf = (customer: Customer): FinancialDevice[] =>
  linkedAccountsOf(customer).map((account) => ({
    financial_device_id: account.linked_account_id,
    device_type: 'BANK_ACCOUNT',
    device_subtype: 'PLAID',
    state: account.status,
    institution_name: account.plaid_institution_name,
    account_name: account.account_name,
    account_number_last4: account.account_number_last_four,
  }));

/** Every source of money in one form. The accounts are those of the banking service. */
export const financialDevices: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${FINANCIAL_DEVICES_BASE_URL}`,
  routes: [
    get<FinancialDevicesReply>('/devices', ({ customer, query }) => ({
      data: query.device_type?.includes('BANK_ACCOUNT')
        ? [...pocketDevicesOf(customer), ...linkedDevicesOf(customer)]
        : [],
    })),
    del('/devices/:deviceId', ({ customer, params }) => unlink(customer, params.deviceId)),
  ].map(upToDate(() => {})),
};
