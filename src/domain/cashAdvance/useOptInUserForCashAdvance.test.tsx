/*
 * Drives the opt-in hook through a real store, with the network, the session and the clock
 * replaced. The helper answers the request with a chosen status, lets the session carry the
 * account from a chosen renewal on, moves the clock forward and reports what came of it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { useOptInUserForCashAdvance } from './useOptInUserForCashAdvance';

jest.mock('@/core/session/getSession', () => ({
  getSession: jest.fn(),
  refreshSession: jest.fn(),
}));

const ADVANCE = { id: 'advance', display_status: 'ON' } as const;

beforeEach(() => {
  // The waiting takes up to 130 seconds of fake time.
  jest.useFakeTimers();
  jest.mocked(getSession).mockResolvedValue({ token: { accessToken: 'token' } } as Session);
  // Renewals are counted from zero in each test, but run on between two calls of optIn within one.
  jest.mocked(refreshSession).mockReset();
});

/** Opts in, and tells how that ended after so many seconds, and how often the session was renewed. */
async function optIn(
  {
    status = 200,
    heldFrom = 1,
    ...options
  }: { status?: number; heldFrom?: number } & Parameters<typeof useOptInUserForCashAdvance>[0],
  seconds: number,
) {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ account_id: 'advance' }, { status }));
  const renewal = jest.mocked(refreshSession).mockImplementation(async () => {
    // The call being answered is already in the list, so heldFrom 1 gives the account at the first
    // renewal.
    const isHeld = renewal.mock.calls.length >= heldFrom;
    return { enrollments: isHeld ? { vantu_cash_advance: ADVANCE } : {} } as Session;
  });
  const store = createStore();
  const { result } = await renderHook(() => useOptInUserForCashAdvance(options), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const ending = jest.fn();
  // The promise is started but not returned. Awaiting it here would hang, since it may need the
  // timers that are advanced below.
  await act(async () => {
    result.current[0]().then(ending, () => ending('failed'));
  });
  // Two seconds make four steps, each in its own act, so that React applies updates between them.
  for (let passed = 0; passed < seconds; passed += 0.5) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
  // The ending stays undefined while the promise is pending.
  return {
    ending: ending.mock.calls.flat()[0],
    isLoading: result.current[1].isLoading,
    renewals: renewal.mock.calls.length,
  };
}

const DONE = { ending: { cashAdvanceAccountId: 'advance' }, isLoading: false };

test('waits until the session carries the account', async () => {
  expect(await optIn({ heldFrom: 5 }, 2)).toMatchObject({ ending: undefined, isLoading: true });
  expect(await optIn({ heldFrom: 5 }, 8)).toMatchObject(DONE);
});

// With polling skipped, the id in the reply is enough to succeed, without a single renewal.
test('doesn’t ask the session where the caller goes on without it', async () => {
  expect(await optIn({ skipPollForEnrollment: true }, 1)).toEqual({ ...DONE, renewals: 0 });
});

test('fails with a refusal, and when the account never shows', async () => {
  const failed = { ending: 'failed', isLoading: false };
  // A refusal ends the attempt before the polling starts, hence no renewals.
  expect(await optIn({ status: 403 }, 1)).toEqual({ ...failed, renewals: 0 });
  // No count reaches infinity, so the polling must give up by itself within the 130 seconds.
  expect(await optIn({ heldFrom: Number.POSITIVE_INFINITY }, 130)).toMatchObject(failed);
});
