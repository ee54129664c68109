import { chooseInitialDevice, sortFinancialDevices } from './deviceOrder';
import { formatDeviceName, formatDeviceSubtext } from './devices';
import type { FinancialDevice } from './endpoints';

const pocket = { device_subtype: 'POCKET', pocket_is_default: true, balance: 25 } as const;

test.each<[Partial<FinancialDevice>, string, string]>([
  [{ ...pocket, pocket_type: 'Spending', available_balance: 0 }, 'Checking', '$0.00'],
  [{ ...pocket, pocket_type: 'Saving' }, 'Everyday', '$25.00'],
  [{ device_subtype: 'PLAID', institution_name: 'Fairway' }, 'Fairway', 'Ending in 6612'],
  [{ device_subtype: 'MANUAL_EXTERNAL' }, 'Everyday', 'Ending in 6612'],
  [{ device_subtype: 'PLAID', account_number_last4: undefined }, 'Everyday', ''],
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

const make = (financial_device_id: string, fields: Partial<FinancialDevice>): FinancialDevice => ({
  financial_device_id,
  device_type: 'BANK_ACCOUNT',
  state: 'ACTIVE',
  ...fields,
});
const typed = make('typed', { device_subtype: 'MANUAL_EXTERNAL', created_date: '2026-01-09' });
const linked = make('linked', { device_subtype: 'PLAID', created_date: '2026-02-01' });
const waiting = make('waiting', {
  device_subtype: 'PLAID',
  created_date: '2026-03-01',
  state: 'SAME_DAY_MICRO_DEPOSIT_PENDING',
});
const goal = make('goal', { device_subtype: 'POCKET', pocket_type: 'Saving' });
const debit = make('debit', { ...pocket, pocket_type: 'Spending' });

test('pockets come first, then other banks’ accounts from the newest to the oldest', () => {
  const sorted = [typed, goal, linked, debit].sort(sortFinancialDevices);
  expect(sorted).toEqual([debit, goal, linked, typed]);
});

test.each<[string, FinancialDevice[], string | undefined, FinancialDevice | undefined]>([
  ['the one that was chosen', [debit, typed], 'typed', typed],
  ['the checking account when that one is gone', [typed, debit], 'gone', debit],
  ['the newest account at another bank without it', [typed, linked, goal], undefined, linked],
  ['none that still has to be checked', [typed, waiting], 'waiting', typed],
  ['nothing', [waiting], undefined, undefined],
])('a payment begins with %s', (_, devices, wantedId, device) => {
  expect(chooseInitialDevice(devices, wantedId)).toBe(device);
});
