import { formatDeviceName, formatDeviceSubtext } from './devices';
import type { FinancialDevice } from './endpoints';

const pocket = { device_subtype: 'POCKET', pocket_is_default: true, balance: 25 } as const;

test.each<[Partial<FinancialDevice>, string, string]>([
  [{ ...pocket, pocket_type: 'Spending', available_balance: 0 }, 'Tamlo Checking', '$0.00'],
  [{ ...pocket, pocket_type: 'Saving' }, 'Everyday', '$25.00'],
  [{ device_subtype: 'PLAID', institution_name: 'Fairway' }, 'Fairway', 'Ending in 6612'],
  [{ device_subtype: 'MANUAL_EXTERNAL' }, 'Everyday', 'Ending in 6612'],
  [{ device_type: 'CARD' }, '', ''],
])('%j reads "%s", "%s"', (fields, name, subtext) => {
  const device: FinancialDevice = {
    financial_device_id: '1',
    device_type: 'BANK_ACCOUNT',
    account_name: 'Everyday',
    account_number_last4: '6612',
    ...fields,
  };
  expect([formatDeviceName(device), formatDeviceSubtext(device)]).toEqual([name, subtext]);
});
