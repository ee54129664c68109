/*
 * Runs the contact sync against a real store and the mocked device storage, with the address book
 * and the network replaced. The tests count requests to tell whether numbers were sent, skipped or
 * held back. Time is faked because the age of the last sync decides whether an automatic one
 * sends.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { selectDeviceContacts } from '@/core/store/slices/appSelectors';
import { updateUserId } from '@/core/store/slices/userSlice';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { readDeviceContacts } from '@/platform/contacts/readDeviceContacts';
import { syncDeviceContacts } from './syncDeviceContacts';

const mockBackEnd = jest.fn();
jest.mock('@/core/api/baseQuery/fetchWithSession', () => ({
  // Looks `mockBackEnd` up at each request, so the factory can run before that constant is set.
  fetchWithSession: () => (request: { body: object }) => mockBackEnd(request.body),
}));
jest.mock('@/platform/contacts/readDeviceContacts', () => ({ readDeviceContacts: jest.fn() }));
jest.mock('./contactsSyncLogger');

const addressBook = (...numbers: string[]) =>
  numbers.map((number) => ({
    recordId: number,
    givenName: 'Ana',
    familyName: '',
    phoneNumbers: [{ label: 'mobile', number }],
  }));

let store: ReturnType<typeof createStore>;
/**
 * Reads `store` when called, and so uses the one that `beforeEach` made for the current test.
 */
const syncAutomatically = () => syncDeviceContacts(store, { isAutomatic: true });

beforeEach(async () => {
  jest.useFakeTimers();
  // The date and digest of the last sync are stored by user id, and every test signs in as the
  // same user; left in place, they would make the first automatic sync skip.
  await AsyncStorage.clear();
  store = createStore();
  store.dispatch(updateUserId('anna'));
  mockBackEnd.mockReset().mockResolvedValue({ data: null });
  jest.mocked(readDeviceContacts).mockResolvedValue(addressBook('(479) 555-0121'));
});
afterEach(() => void jest.useRealTimers());

test('numbers go out again when they changed, after a day, or when the customer asks', async () => {
  // Gives the total of requests so far, not those of this sync, and false if the sync itself
  // failed. An unchanged total therefore means that the sync succeeded without sending.
  const sentAfter = async (sync: Promise<boolean>) => (await sync) && mockBackEnd.mock.calls.length;
  expect(await sentAfter(syncAutomatically())).toBe(1);
  expect(await sentAfter(syncAutomatically())).toBe(1);
  expect(await sentAfter(syncDeviceContacts(store))).toBe(2);
  jest.mocked(readDeviceContacts).mockResolvedValue(addressBook('(479) 555-0122'));
  expect(await sentAfter(syncAutomatically())).toBe(3);
  // Exactly one day is already too old, because the sync compares with "less than". The digest is
  // unchanged here, so the age alone causes the fourth request.
  jest.advanceTimersByTime(DAY_IN_MS);
  expect(await sentAfter(syncAutomatically())).toBe(4);
});

test('a sync that failed isn’t taken for done', async () => {
  // Only the first request fails. No date is stored for it, so the second automatic sync has to
  // send the same numbers again.
  mockBackEnd.mockResolvedValueOnce({ error: { status: 400 } });
  expect(await syncAutomatically()).toBe(false);
  expect(await syncAutomatically()).toBe(true);
  expect(mockBackEnd).toHaveBeenCalledTimes(2);
});

test.each([
  ['the address book can’t be read', () => Promise.reject(new Error('No provider'))],
  [
    'the customer signs out meanwhile',
    async () => {
      // Signs out while the address book is being read, so the user id differs afterwards and the
      // sync must stop before it stores or sends anything.
      store.dispatch(customerLeft());
      return addressBook('(479) 555-0121');
    },
  ],
])('nothing is kept or sent when %s', async (_, read) => {
  jest.mocked(readDeviceContacts).mockImplementation(read);
  expect(await syncDeviceContacts(store)).toBe(false);
  expect(selectDeviceContacts(store.getState()).contacts).toEqual([]);
  expect(mockBackEnd).not.toHaveBeenCalled();
});
