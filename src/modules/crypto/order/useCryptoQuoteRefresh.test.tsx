/*
 * Checks when the hook asks for a new quote, when it stops, and which answers it ignores. A real
 * store is used, with fetch and the session mocked and the clock faked. Each answer takes one
 * second and brings a price good for ten, which useReview feeds back as the next expiresAt, as a
 * page would.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { CryptoQuote } from '@/domain/crypto/endpoints';
import { toEstimateRequest } from '@/domain/crypto/orderReview';
import { useCryptoQuoteRefresh } from './useCryptoQuoteRefresh';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const request = toEstimateRequest({
  symbol: 'BTC',
  isSell: false,
  amount: 10,
  pocketId: 'checking',
  cryptoId: 'checking',
});
const LIFE_MS = 10_000;
const inMs = (ms: number) => new Date(Date.now() + ms).toISOString();

beforeEach(() => {
  jest.useFakeTimers();
});

type Review = { isActive: boolean; taken: string[] };

function useReview({ isActive, taken }: Review) {
  const [expiresAt, setExpiresAt] = useState(() => inMs(LIFE_MS));
  return useCryptoQuoteRefresh({
    expiresAt,
    request,
    isActive,
    onQuoteRefresh({ quote_id, expires_at }: CryptoQuote) {
      taken.push(quote_id);
      setExpiresAt(expires_at);
    },
  });
}

/** Shows a price whose service answers each request so. */
async function look(status: number) {
  const fetched = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const quote = { quote_id: 'next', expires_at: inMs(LIFE_MS) };
    return Response.json(quote, { status });
  });
  // If fetch is already spied on, spyOn returns the same spy with its earlier calls, which would
  // spoil the count.
  fetched.mockClear();
  const store = createStore();
  const taken: string[] = [];
  const hook = await renderHook(useReview, {
    initialProps: { isActive: true, taken },
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return {
    taken,
    hook,
    asked: () => fetched.mock.calls.length,
    async wait(ms: number) {
      // Small steps, each in its own act, let effects set their next timer before the clock moves
      // on.
      for (let passed = 0; passed < ms; passed += 500) {
        await act(() => jest.advanceTimersByTimeAsync(500));
      }
    },
  };
}

test('a price is asked for anew two seconds before it runs out, six times, and then no more', async () => {
  const { wait, asked, hook } = await look(200);
  // The first request is due at 10 - 2 = 8 seconds: none at 7.5, one at 8.5.
  await wait(7500);
  expect(asked()).toBe(0);
  await wait(1000);
  expect(asked()).toBe(1);
  // A round takes 9 seconds, 1 for the answer and 8 of waiting, so the sixth request leaves at
  // about 53 seconds.
  await wait(20 * LIFE_MS);
  expect(asked()).toBe(6);
  expect(hook.result.current.isExpired).toBe(true);

  await act(() => hook.result.current.resetRefreshAttempts());
  await wait(1500);
  expect(asked()).toBe(7);
  expect(hook.result.current.isExpired).toBe(false);
});

test.each([500, 400])('a refusal with %i ends it, and the price runs out', async (status) => {
  const { wait, asked, hook } = await look(status);
  // A 500 uses up all tries, while a 400 leaves expiresAt unchanged, so no new timer is set.
  await wait(3 * LIFE_MS);
  expect(asked()).toBe(1);
  expect(hook.result.current.isExpired).toBe(true);
});

test('a price that comes while the order is placed, or after it, changes nothing', async () => {
  const { wait, taken, asked, hook } = await look(200);
  await wait(8500);
  await hook.rerender({ isActive: false, taken });
  await wait(3000);
  expect([asked(), taken.length]).toEqual([1, 0]);
  // The price has run out by now, so the hook asks at once, and the unmount comes before the
  // answer.
  await hook.rerender({ isActive: true, taken });
  await wait(500);
  await hook.unmount();
  await act(() => jest.advanceTimersByTimeAsync(LIFE_MS));
  expect([asked(), taken.length]).toEqual([2, 0]);
});
