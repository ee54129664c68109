import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { profileQueries, useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { QUIETLY } from '@/core/store/quietReads';
import { delay } from '@/core/time/delay';
import { PollingError } from './PollingError';
import { usePolling } from './usePolling';
import { usePromisifiedPolling } from './usePromisifiedPolling';
import { useSimplePolling } from './useSimplePolling';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const query = useGetProfileUserQuery;
/** The status of each reply, or the name in it; the last one repeats. */
let replies: (number | string)[];
let requests: number;
let replyTakesMs: number;
let store: ReturnType<typeof createStore>;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
  requests = 0;
  replyTakesMs = 100;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const reply = replies[Math.min(requests, replies.length - 1)];
    requests += 1;
    await delay(replyTakesMs);
    return typeof reply === 'number'
      ? new Response('{}', { status: reply })
      : new Response(JSON.stringify({ first_name: reply }));
  });
});
afterEach(() => {
  store.dispatch(customerLeft());
  jest.useRealTimers();
});

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/** In steps, between which React renders. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
}

/** What a promise has come to by now. */
function outcomeOf(promise: Promise<{ first_name: string }>) {
  const outcome: { name?: string; error?: PollingError } = {};
  promise.then(
    ({ first_name }) => {
      outcome.name = first_name;
    },
    (error) => {
      outcome.error = error;
    },
  );
  return outcome;
}

test.each([0, 100])(
  'a poll ends with its fifth request and starts afresh, replies taking %d ms',
  async (ms) => {
    replies = ['Ana'];
    replyTakesMs = ms;
    const { result, rerender } = await renderHook(
      ({ poll }: { poll: boolean }) => usePolling({ query, poll }),
      {
        wrapper,
        initialProps: { poll: true },
      },
    );
    await pass(1900);
    expect(result.current).toMatchObject({ iteration: 4, error: undefined });
    await pass(5000);
    expect(requests).toBe(5);
    expect(result.current.error).toEqual({ data: 'Polling limit reached', status: 500 });

    await rerender({ poll: false });
    expect(result.current.error).toBeUndefined();
    await rerender({ poll: true });
    await pass(600);
    expect(result.current).toMatchObject({ iteration: 1, error: undefined });
  },
);

describe('a promised wait', () => {
  const startWaiting = async (
    options: { continuePollingIfError?: boolean; maxLimitReachedReturnsLatestData?: boolean } = {},
  ) => {
    const { result, unmount } = await renderHook(
      () => usePromisifiedPolling({ query, pollingInterval: 1000, ...options }),
      { wrapper },
    );
    const start = async (name: string) => {
      let outcome: ReturnType<typeof outcomeOf> = {};
      await act(() => {
        outcome = outcomeOf(result.current[0](undefined, ({ first_name }) => first_name === name));
      });
      return outcome;
    };
    return { start, unmount };
  };

  test('resolves when the request after the awaited reply begins', async () => {
    replies = ['Ana', 'María'];
    const { start } = await startWaiting();
    const outcome = await start('María');
    await pass(2100);
    expect(outcome).toEqual({});
    await pass(300);
    expect(outcome).toEqual({ name: 'María' });
    await pass(5000);
    expect(requests).toBe(3);
  });

  test('ends with the first failure, after which it can be tried again', async () => {
    replies = [404, 'María'];
    const { start } = await startWaiting();
    const first = await start('María');
    await pass(200);
    expect(first.error).toMatchObject({ type: 'API_ERROR', queryError: { status: 404 } });
    const second = await start('María');
    await pass(1300);
    expect(second).toEqual({ name: 'María' });
  });

  test('isn’t ended by the failure of an earlier one, though that is read anew meanwhile', async () => {
    replies = ['Ana', 404, 'María'];
    const { start } = await startWaiting();
    const first = await start('María');
    await pass(1300);
    expect(first.error).toMatchObject({ type: 'API_ERROR' });
    const second = await start('María');
    const { initiate } = profileQueries.endpoints.getProfileUser;
    const options = { subscribe: false, forceRefetch: true, ...QUIETLY };
    await act(() => void store.dispatch(initiate({} as never, options)));
    await pass(2300);
    expect(second).toEqual({ name: 'María' });
  });

  test('goes on through failures when told so, and at the limit tells of the last one', async () => {
    replies = [404];
    const { start } = await startWaiting({ continuePollingIfError: true });
    const outcome = await start('María');
    await pass(4300);
    expect(outcome).toEqual({});
    await pass(300);
    expect(outcome.error).toMatchObject({
      type: 'REACHED_MAX_ITERATION',
      queryError: { status: 404 },
    });
    expect(outcome.error).toBeInstanceOf(PollingError);
  });

  test('can take what there is at the limit', async () => {
    replies = ['Ana'];
    const { start } = await startWaiting({ maxLimitReachedReturnsLatestData: true });
    const outcome = await start('María');
    await pass(4700);
    expect(outcome).toEqual({ name: 'Ana' });
  });

  test('never leaves its caller waiting, started anew or gone', async () => {
    replies = ['Ana'];
    const { start, unmount } = await startWaiting();
    const first = await start('María');
    const second = await start('María');
    await pass(0);
    expect(first.error).toMatchObject({ type: 'UNINITIALIZED' });
    expect(second).toEqual({});
    await act(unmount);
    expect(second.error).toMatchObject({ type: 'UNINITIALIZED' });
    const late = await start('María');
    await pass(0);
    expect(late.error).toMatchObject({ type: 'UNINITIALIZED' });
  });
});

test.each([
  [false, 3],
  [true, 9],
])('a simple poll that lives with errors (%s) reports its limit once', async (continues, total) => {
  replies = ['Ana'];
  const onMaxPollingReached = jest.fn();
  const { result } = await renderHook(
    () =>
      useSimplePolling({
        query,
        queryName: 'profile',
        pollingMaxIteration: 3,
        continuePollingOnError: continues,
        onMaxPollingReached,
      }),
    { wrapper },
  );
  await act(() => result.current.startPolling());
  await pass(5100);
  expect(onMaxPollingReached.mock.calls).toEqual([
    [{ data: 'Polling limit reached', status: 408 }],
  ]);
  expect(result.current.isPolling).toBe(continues);
  expect(requests).toBe(total);
});
