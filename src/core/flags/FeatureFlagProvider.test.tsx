import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useContext } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';
import { FeatureFlagContext, FeatureFlagProvider } from './FeatureFlagProvider';
import { FlagClientContext } from './flagClient';

async function renderProvider(identify: () => Promise<void>) {
  const store = createStore();
  const client = { ...createDefaultsFlagClient(() => {}), identify: jest.fn(identify) };
  const { result } = await renderHook(() => useContext(FeatureFlagContext), {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <FlagClientContext value={client}>
          <FeatureFlagProvider>{children}</FeatureFlagProvider>
        </FlagClientContext>
      </Provider>
    ),
  });
  return { store, client, result };
}

test('the app goes on with the defaults when the flag service fails', async () => {
  let fail: (error: Error) => void = () => {};
  const { result } = await renderProvider(() => new Promise((_, reject) => (fail = reject)));
  expect(result.current.ldFlagsInitialized).toBe(false);
  await act(async () => fail(new Error('down')));
  expect(result.current.ldFlagsInitialized).toBe(true);
});

test("a customer who signs in while the device's bucket is read is the one asked for", async () => {
  let readBucket: (key: string) => void = () => {};
  jest
    .spyOn(AsyncStorage, 'getItem')
    .mockImplementationOnce(() => new Promise((resolve) => (readBucket = resolve)));
  const { store, client } = await renderProvider(async () => {});
  await act(async () => void store.dispatch(updateUserId('u1')));
  await act(async () => readBucket('bucket.3'));
  expect(client.identify.mock.calls).toMatchObject([[{ kind: 'user', key: 'u1' }]]);
});
