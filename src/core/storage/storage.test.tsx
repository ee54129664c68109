import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { selectLocalStorageValue } from '@/core/store/slices/localStorageSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { setSecureItem } from '@/platform/secureStorage/secureStorage';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from './asyncStorage';
import {
  asyncStorageApi,
  getAllKeysFromAsyncStorageAndCache,
  useSetInAsyncStorageMutation,
} from './asyncStorageApi';
import {
  useGetAndParseFromAsyncStorage,
  useGetFromAsyncStorageQuery,
} from './useGetFromAsyncStorageQuery';

jest.mock('@/platform/secureStorage/secureStorage');

let store: ReturnType<typeof createStore>;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const readMarker = (userId: string) =>
  renderHook(
    (props: { userId: string }) => useGetAndParseFromAsyncStorage<boolean>(`${props.userId}:SEEN`),
    { wrapper, initialProps: { userId } },
  );

beforeEach(async () => {
  await AsyncStorage.clear();
  store = createStore();
  vantuStore.setStore(store);
});

test('nothing counts as missing before it was looked for', async () => {
  const seen: unknown[] = [];
  await setItemInAsyncStorage('anna:SEEN', 'true');
  await renderHook(
    () => {
      const { data, isLoading } = useGetAndParseFromAsyncStorage<boolean>('anna:SEEN');
      if (!isLoading) seen.push(data);
    },
    { wrapper },
  );
  await waitFor(() => expect(seen).toContain(true));
  expect(seen).not.toContain(undefined);
});

test('a reader on screen sees what is written and deleted later', async () => {
  const { result } = await readMarker('anna');
  await waitFor(() => expect(result.current).toMatchObject({ data: undefined, isLoading: false }));

  await act(() => setItemInAsyncStorage('anna:SEEN', 'true'));
  await waitFor(() => expect(result.current.data).toBe(true));

  await act(() => deleteItemFromAsyncStorage('anna:SEEN'));
  await waitFor(() => expect(result.current.data).toBeUndefined());
});

test('a write is not undone by a read that began before it', async () => {
  const { getFromAsyncStorage } = asyncStorageApi.endpoints;
  const read = store.dispatch(getFromAsyncStorage.initiate('anna:SEEN'));
  await act(() => setItemInAsyncStorage('anna:SEEN', 'true'));
  await read;
  expect(getFromAsyncStorage.select('anna:SEEN')(store.getState()).data).toBe('true');
});

test('the marker of one customer is never shown for the next', async () => {
  await AsyncStorage.setItem('anna:SEEN', 'true');
  const { result, rerender } = await readMarker('anna');
  await waitFor(() => expect(result.current.data).toBe(true));

  await rerender({ userId: 'ben' });
  expect(result.current.data).toBeUndefined();
});

test('after start-up a stored value is there at the first render', async () => {
  await AsyncStorage.setItem('anna:SEEN', 'true');
  await getAllKeysFromAsyncStorageAndCache();
  const { result } = await readMarker('anna');
  expect(result.current).toMatchObject({ data: true, isLoading: false });

  await act(() => setItemInAsyncStorage('anna:SEEN', 'false'));
  await waitFor(() => expect(result.current.data).toBe(false));
  expect(selectLocalStorageValue(store.getState(), 'anna:SEEN')).toBe('false');
});

test('a text that is not JSON reads as nothing stored', async () => {
  await AsyncStorage.setItem('anna:SEEN', 'yes!');
  const { result } = await readMarker('anna');
  await waitFor(() => expect(result.current).toMatchObject({ data: undefined, isLoading: false }));
});

test('what an earlier version kept in the clear is encrypted at the next start', async () => {
  await AsyncStorage.setItem('anna:PROFILE_PHOTO', 'her face');
  await getAllKeysFromAsyncStorageAndCache();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(await getItemFromAsyncStorage('anna:PROFILE_PHOTO')).toBe('her face');
  expect(JSON.stringify(store.getState())).not.toContain('her face');
});

test('a failed write is told only to those who ask, and never shown as written', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  const { result } = await readMarker('anna');

  await act(() => setItemInAsyncStorage('anna:SEEN', 'true'));
  await expect(setItemInAsyncStorage('anna:SEEN', 'true', { throwError: true })).rejects.toThrow(
    'disk full',
  );
  const { result: mutation } = await renderHook(() => useSetInAsyncStorageMutation(), { wrapper });
  await act(async () => {
    const [write] = mutation.current;
    expect(await write({ key: 'anna:SEEN', val: 'true' })).toHaveProperty('error');
  });
  expect(result.current.data).toBeUndefined();
  jest.restoreAllMocks();
});

test.each([
  'MAGIC_LINK_TOKEN',
  'anna:PAYMENTS_IN_DOUBT',
  'anna:CHECK_IN_DOUBT',
  'anna:PROFILE_PHOTO',
])(
  '%s never lies in the clear, and its readers follow it until the customer leaves',
  async (key) => {
    await getAllKeysFromAsyncStorageAndCache();
    const { result, unmount } = await renderHook(() => useGetFromAsyncStorageQuery(key), {
      wrapper,
    });
    await act(() => setItemInAsyncStorage(key, 'private'));
    await waitFor(() => expect(result.current.data).toBe('private'));
    expect(setSecureItem).toHaveBeenLastCalledWith(expect.stringMatching(/^[\w.-]+$/), 'private');
    expect(await AsyncStorage.getAllKeys()).toEqual([]);
    await unmount();
    store.dispatch(customerLeft());
    expect(JSON.stringify(store.getState())).not.toContain('private');
  },
);
