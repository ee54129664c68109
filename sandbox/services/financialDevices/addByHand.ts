import { randomUUID } from 'node:crypto';
import type {
  AddManualDeviceArgs,
  FinancialDevice,
} from '../../../src/domain/financialDevices/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { manualDevicesOf } from './deviceLists.ts';

/** The last digit of a routing number follows from the others. */
function isRoutingNumber(digits: string): boolean {
  const sum = Array.from(digits, (digit, place) => Number(digit) * ([3, 7, 1][place % 3] ?? 0));
  return /^\d{9}$/.test(digits) && sum.reduce((total, part) => total + part, 0) % 10 === 0;
}

export function addByHand(customer: Customer, body: AddManualDeviceArgs): FinancialDevice {
  const { account_number, routing_number } = body;
  if (!isRoutingNumber(routing_number)) throw typeError(400, 'ROUTING_NUMBER_INVALID');
  if (!/^\d{4,17}$/.test(account_number)) throw typeError(400, 'ACCOUNT_NUMBER_INVALID');
  const device: FinancialDevice = {
    financial_device_id: `manual-account-${randomUUID()}`,
    device_type: 'BANK_ACCOUNT',
    device_subtype: 'MANUAL_EXTERNAL',
    state: 'ACTIVE',
    institution_name: 'Hollis Community Bank',
    account_name: 'Checking',
    account_number_last4: account_number.slice(-4),
    created_date: new Date(customer.clock.now()).toISOString(),
  };
  manualDevicesOf(customer).push(device);
  return device;
}
