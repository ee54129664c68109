/*
 * Runs the keychain functions and the expiry hooks against a real store, with storage, biometrics
 * and the legacy keychain mocked. The storage mock has to keep what is written, as the first test
 * reads its secret back. Each test starts with a new store, without the item and with no recorded
 * calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import {
  selectUserKeychainAccessedTimestamp,
  updateUserKeychainAccessedTimestamp,
} from '@/core/store/slices/userSlice';
import { getBiometryType } from '@/platform/keychain/biometrics';
import {
  deleteSecureItem,
  getSecureItem,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';
import { useIsBiometricsExpired, useLazyIsBiometricsExpired } from './keychainExpiry';
import { deleteKeychainEntrys, getPassword, setPassword } from './keychainItems';

jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/biometrics');
jest.mock('@/platform/keychain/legacyKeychain');

const ITEM = { service: 'item', requireBiometrics: false };
let store: ReturnType<typeof createStore>;
const stamp = () => selectUserKeychainAccessedTimestamp(store.getState());

beforeEach(async () => {
  store = createStore();
  // Has to come before the mocks are cleared, or this deletion would be counted by the test that
  // expects exactly four.
  await deleteSecureItem('item');
  jest.clearAllMocks();
});

test('only a successful access that is handed dispatch counts as one', async () => {
  await setPassword({ ...ITEM, value: 'secret' });
  expect(await getPassword(ITEM)).toBe('secret');
  jest.mocked(setSecureItem).mockRejectedValueOnce(new Error('full'));
  await expect(
    setPassword({ ...ITEM, value: 'other', dispatch: store.dispatch }),
  ).rejects.toMatchObject({ type: 'SET_PASSWORD_FAILURE' });
  // So far a write and a read went without `dispatch`, and the write that had it failed, so
  // nothing may have been stamped.
  expect(stamp()).toBeUndefined();
  await getPassword({ ...ITEM, dispatch: store.dispatch });
  expect(stamp()).toEqual(expect.any(Number));
});

test('an item behind biometrics is not touched on a device without any', async () => {
  // `clearAllMocks` forgets calls but not this value, so a later test that needs biometrics has to
  // set its own.
  jest.mocked(getBiometryType).mockResolvedValue(null);
  const item = { service: 'item', requireBiometrics: true };
  const failure = { type: 'GET_BIOMETRICS_FAILURE' };
  await expect(getPassword(item)).rejects.toMatchObject(failure);
  await expect(setPassword({ ...item, value: 'secret' })).rejects.toMatchObject(failure);
  expect(getSecureItem).not.toHaveBeenCalled();
  expect(setSecureItem).not.toHaveBeenCalled();
});

test('one item that can’t be deleted leaves none of the others behind', async () => {
  // Rejects the first deletion only; the count reaches four only if the others are still tried.
  jest.mocked(deleteSecureItem).mockRejectedValueOnce(new Error('locked'));
  await deleteKeychainEntrys();
  expect(deleteSecureItem).toHaveBeenCalledTimes(4);
});

test('an unlock lasts a quarter of an hour; a device that never unlocked has none to expire', async () => {
  // The clock stands still until it is set, so the unlock below is stamped 1,000,000.
  jest.useFakeTimers({ now: 1_000_000 });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(
    () => ({ held: useIsBiometricsExpired(), read: useLazyIsBiometricsExpired()[0] }),
    { wrapper },
  );
  expect(result.current.held.isBiometricsExpired).toBe(false);
  await act(() => {
    store.dispatch(updateUserKeychainAccessedTimestamp());
  });
  // 900,000 ms are 15 minutes. An age of exactly that is still valid, and one millisecond more is
  // expired.
  jest.setSystemTime(1_000_000 + 900_000);
  expect(result.current.read().isBiometricsExpired).toBe(false);
  jest.setSystemTime(1_000_000 + 900_001);
  expect(result.current.read().isBiometricsExpired).toBe(true);
  // `held` dates from the last render, when the unlock was new, and moving the clock renders
  // nothing. `read` looks at the clock when it is called.
  expect(result.current.held.isBiometricsExpired).toBe(false);
  // Whoever holds the phone can set its clock back.
  jest.setSystemTime(1_000_000 - 900_001);
  // The clock now shows 99,999, which makes the age −900,001 ms. A mere test for "older than 15
  // minutes" would let that pass, so the distance has to count in both directions.
  expect(result.current.read().isBiometricsExpired).toBe(true);
  jest.useRealTimers();
});
