import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type AddManualDeviceArgs,
  type AddPlaidDeviceArgs,
  FINANCIAL_DEVICES_BASE_URL,
  type FinancialDevice,
  type FinancialDeviceReply,
  type FinancialDevicesReply,
  type PlaidTokenReply,
} from '../../../src/domain/financialDevices/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { NewRecords } from '../../framework/NewRecords.ts';
import { perCustomer } from '../../framework/perState.ts';
import { del, get, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { confirmDeposits, link } from '../banking/outside/link.ts';
import { findByDeviceId, newLinkToken } from '../banking/outside/linkedAccounts.ts';
import { requireUnneeded, unlink } from '../banking/outside/unlink.ts';
import { upToDate } from '../banking/upToDate.ts';
import { addByHand } from './addByHand.ts';
import { devicesOf, manualDevicesOf, requireDevice, toDevice } from './deviceLists.ts';

type Query = Record<string, string | undefined>;

/** Each filter narrows its own kind of account. */
function isAskedFor(device: FinancialDevice, query: Query): boolean {
  const allows = (states = device.state ?? '') => states.split(',').includes(device.state ?? '');
  switch (device.device_subtype) {
    case 'POCKET':
      return query.pocket_is_default !== 'true' || device.pocket_is_default === true;
    case 'PLAID':
      return allows(query.plaid_state);
    default:
      return allows(query.manual_external_state);
  }
}

function remove(customer: Customer, id: string | undefined) {
  const linked = findByDeviceId(customer, id);
  if (linked) return unlink(customer, linked.linked_account_id);
  requireUnneeded(customer, id);
  const typed = manualDevicesOf(customer);
  const index = typed.findIndex(({ financial_device_id }) => financial_device_id === id);
  if (index < 0) throw notFound('FINANCIAL_DEVICE_NOT_FOUND');
  typed.splice(index, 1);
}

/** By their ids. A new one takes a moment to get on the list. */
const newDevicesOf = perCustomer(({ clock }) => new NewRecords<string>(clock, 2));

function added(customer: Customer, device: FinancialDevice): FinancialDevicesReply {
  newDevicesOf(customer).add(device.financial_device_id);
  return { data: [device] };
}

function listOf(customer: Customer): FinancialDevice[] {
  const devices = devicesOf(customer);
  const ids = newDevicesOf(customer).leaveOut(devices.map((one) => one.financial_device_id));
  return devices.filter(({ financial_device_id }) => ids.includes(financial_device_id));
}

/** Every source of money in one form. */
export const financialDevices: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${FINANCIAL_DEVICES_BASE_URL}`,
  mayLack: [
    'institution_name',
    'account_number_last4',
    'created_date',
    'pocket_icon_config',
    'available_balance',
  ],
  routes: [
    get<FinancialDevicesReply>('/devices', ({ customer, query }) => ({
      data: query.device_type?.includes('BANK_ACCOUNT')
        ? listOf(customer).filter((device) => isAskedFor(device, query))
        : [],
    })),
    get<PlaidTokenReply>('/devices/plaid/link-token', ({ customer, query }) => {
      if (!query.financial_device_id) return newLinkToken('link');
      requireDevice(customer, query.financial_device_id);
      return newLinkToken('verify');
    }),
    get<FinancialDeviceReply>('/devices/:deviceId', ({ customer, params }) => ({
      financial_device: requireDevice(customer, params.deviceId),
    })),
    post<AddPlaidDeviceArgs, FinancialDevicesReply>('/devices/plaid', ({ customer, body }) =>
      added(customer, toDevice(link(customer, body.plaid_public_token.split('/')[1]))),
    ),
    post<AddManualDeviceArgs, FinancialDevicesReply>('/devices/manual', ({ customer, body }) =>
      added(customer, addByHand(customer, body)),
    ),
    post<undefined, FinancialDeviceReply>('/devices/:deviceId/verify', ({ customer, params }) => ({
      financial_device: toDevice(
        confirmDeposits(customer, findByDeviceId(customer, params.deviceId)?.linked_account_id),
      ),
    })),
    del('/devices/:deviceId', ({ customer, params }) => remove(customer, params.deviceId)),
  ].map(upToDate),
};
