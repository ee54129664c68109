import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { type AppStore, createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import type { DisplayStatus, EnrollmentKey } from './Enrollments';
import { usePollForEnrollment } from './usePollForEnrollment';

jest.mock('@/core/session/getSession', () => ({
  getSession: jest.fn(),
  refreshSession: jest.fn(),
}));

const WALLET = { id: 'w1', display_status: 'ON' } as const;
// One for each test: what a store has yet to tell its readers is lost with the test's own time.
let store: AppStore;
const error = jest.fn();
let heldFrom: number;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
  vantuStore.setStore(store);
  error.mockClear();
  jest.mocked(getSession).mockResolvedValue({ token: {} } as Session);
  jest.mocked(refreshSession).mockReset();
  jest.mocked(refreshSession).mockImplementation(async () => {
    const isHeld = jest.mocked(refreshSession).mock.calls.length >= heldFrom;
    return { enrollments: isHeld ? { vantu_wallet: WALLET } : {} } as Session;
  });
});
afterEach(() => jest.useRealTimers());

async function waitFor(seconds: number, enrollment: EnrollmentKey = 'vantu_wallet') {
  const { result } = await renderHook(
    () => usePollForEnrollment({ enrollment, logger: { error } }),
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  const outcome = jest.fn();
  await act(() => {
    result.current().then(
      () => outcome('held'),
      ({ type }) => outcome(type),
    );
  });
  for (let passed = 0; passed < seconds; passed += 0.5) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
  return outcome.mock.calls.flat();
}

test('asks for one new token a second until it carries the product', async () => {
  heldFrom = 4;
  expect(await waitFor(10)).toEqual(['held']);
  expect(jest.mocked(refreshSession).mock.calls.length).toBeLessThanOrEqual(5);
});

test('asks the back end where new tokens don’t name products', async () => {
  jest.mocked(refreshSession).mockResolvedValue({ userId: 'me' } as Session);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    return Response.json({ enrollments: { vantu_wallet: WALLET } });
  });
  expect(await waitFor(10)).toEqual(['held']);
});

test.each([
  ['a checking account that was closed isn’t taken for the new one', 'vantu_banking', 4],
  ['a wallet that is only hidden is there', 'vantu_wallet', Number.POSITIVE_INFINITY],
] as const)('%s', async (_, enrollment, onFrom) => {
  const renew = jest.mocked(refreshSession);
  let display_status: DisplayStatus = 'OFF';
  renew.mockImplementation(async () => {
    if (renew.mock.calls.length >= onFrom) display_status = 'ON';
    return { enrollments: { [enrollment]: { id: 'a', display_status } } } as Session;
  });
  expect(await waitFor(10, enrollment)).toEqual(['held']);
  expect(display_status).toBe(enrollment === 'vantu_wallet' ? 'OFF' : 'ON');
});

test('gives up after two minutes', async () => {
  heldFrom = Number.POSITIVE_INFINITY;
  expect(await waitFor(118)).toEqual([]);
  expect(await waitFor(130)).toEqual(['REACHED_MAX_ITERATION']);
  expect(error).toHaveBeenCalledWith('Failed to poll for Enrollment: vantu_wallet', {
    error: undefined,
  });
});
