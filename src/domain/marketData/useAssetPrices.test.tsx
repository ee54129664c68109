import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { useAssetPrices } from './useAssetPrices';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('./usePricePolling', () => ({ usePricePolling: () => ({ pollingInterval: 1000 }) }));

test('a chart that can’t be had stays told while it is asked for again', async () => {
  jest.useFakeTimers();
  const fetch = jest.spyOn(globalThis, 'fetch');
  fetch.mockImplementation(async () => new Response('{}', { status: 404 }));
  const store = createStore();
  const seen: boolean[] = [];
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  await renderHook(
    () => void seen.push(useAssetPrices('cryptocurrencies', 'BTC', '1d').hasFailed),
    { wrapper },
  );
  for (let second = 0; second < 5; second += 1)
    await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(fetch.mock.calls.length).toBeGreaterThan(5);
  expect(seen.slice(seen.indexOf(true))).not.toContain(false);
  await act(async () => void store.dispatch(customerLeft()));
  jest.useRealTimers();
});
