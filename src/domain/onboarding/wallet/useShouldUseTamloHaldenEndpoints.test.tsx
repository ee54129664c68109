import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { useShouldUseTamloHaldenEndpoints } from './useShouldUseTamloHaldenEndpoints';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const KEY = 'SHOULD_USE_HALDEN';
const FLAG = 'tamlo-partner-onboarding-api';

beforeEach(async () => {
  jest.restoreAllMocks();
  await AsyncStorage.clear();
});

/** Opens a page that asks, on a device that has been told something before. */
async function ask(reply: () => Response, told?: string, options?: { startWithNewestValue: true }) {
  if (told) await AsyncStorage.setItem(KEY, told);
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => reply());
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useShouldUseTamloHaldenEndpoints(options), { wrapper });
  return { result, fetch };
}

const saying = (flags: object) => () => Response.json(flags);
const NEWEST = { startWithNewestValue: true } as const;

test.each([
  ['the wallet’s own back end', saying({ [FLAG]: 'halden' }), undefined, undefined, true],
  ['another spelling', saying({ [FLAG]: 'HALDEN' }), undefined, undefined, false],
  ['nothing', saying({}), undefined, undefined, false],
  ['no answer', () => new Response(null, { status: 400 }), undefined, undefined, false],
  ['something else than before', saying({ [FLAG]: 'zarrow' }), 'true', undefined, true],
  ['the same, to who wants the newest', saying({ [FLAG]: 'zarrow' }), 'true', NEWEST, false],
])('told %s', async (_, reply, told, options, expected) => {
  const { result } = await ask(reply, told, options);
  await waitFor(() =>
    expect(result.current).toMatchObject({ shouldUseHalden: expected, isLoading: false }),
  );
});

test('an answer that can’t be kept isn’t asked for on and on', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  const { result, fetch } = await ask(() => new Response(null, { status: 400 }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(result.current.shouldUseHalden).toBeUndefined();
  expect(fetch.mock.calls.length).toBeLessThanOrEqual(2);
});
