/*
 * Checks how a newly linked bank is told from those known before, and how linking is confirmed
 * when its reply never arrives. Both tests replace `fetch` and run on a real store, so the cache
 * that the comparison depends on is filled as it is in use.
 */
import { createStore } from '@/core/store/createStore';
import { financialDevicesApi } from '@/domain/financialDevices/financialDevicesApi';
import { findNewBank, readBanks } from './linkedAccountCommands';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

const bank = (linked_account_id: string, status: string) => ({ linked_account_id, status });

test.each([
  ['a bank that wasn’t there', [bank('old', 'ACTIVE')], [bank('old', 'ACTIVE')], 'new'],
  ['one that had expired', [bank('old', 'EXPIRED')], [bank('old', 'ACTIVE')], 'old'],
  // Its check may have ended just then.
  [
    'not one that was checked',
    [bank('old', 'MANUAL_REVIEW_PENDING')],
    [bank('old', 'ACTIVE')],
    'new',
  ],
])('of the banks, %s was linked', async (_, before, now, found) => {
  // `fetch` gives these out in turn: the first list fills the cache, the second is what the bank
  // says afterwards. A new bank comes last, so a wrong match on `old` would be found before it.
  const lists = [before, found === 'new' ? [...now, bank('new', 'ACTIVE')] : now];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(lists.shift()));
  const store = createStore();
  await readBanks(store);
  expect(await findNewBank(store)).toMatchObject({ linked_account_id: found });
});

test('a bank linked by who has no checking account is found although the reply was lost', async () => {
  jest.useFakeTimers();
  const device = { device_subtype: 'PLAID', account_number_last4: '1290', state: 'ACTIVE' };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request;
    if (method === 'POST') throw new TypeError('Network request failed');
    // With the banking list refused, only the device list can confirm the link, by the last four
    // digits 1290.
    return url.includes('/linked-accounts')
      ? Response.json({}, { status: 403 })
      : Response.json({ data: [device] });
  });
  const { addBankAccountDevicePlaid } = financialDevicesApi.endpoints;
  const linked = createStore().dispatch(
    addBankAccountDevicePlaid.initiate({ plaid_public_token: 'token', lastFour: '1290' }),
  );
  await jest.runAllTimersAsync();
  expect(await linked).toEqual({ data: { data: [device] } });
});
