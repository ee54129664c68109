import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { isReplyLost } from '@/core/api/lostReply';
import { type AppStore, createStore } from '@/core/store/createStore';
import { useAcceptLoan, useSubmitLoan } from './loanSteps';
import { isLate } from './useAwaitLoan';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => 'key' }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));

// One for each test: what a store has yet to tell its readers is lost with the test's own time.
let store: AppStore;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
});
afterEach(() => jest.useRealTimers());

const ACCEPTANCE: Parameters<ReturnType<typeof useAcceptLoan>>[0] = {
  selected_offer_id: 'offer',
  payment_method: {
    details: { type: 'BANKING_POCKET_AGGREGATE', pocket_id: 'pocket' },
    autopay_enabled: false,
  },
  tcs: [],
};

/** The lender has answered once the loan was read some times. */
function playLender(state: string, isReplyLost = false) {
  const commands: Request[] = [];
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'POST') {
      commands.push(request);
      if (isReplyLost) throw new TypeError('Failed to fetch');
      return new Response('{}');
    }
    const isTaking = state === 'PROCESSING' || commands.length > 0;
    if (isTaking) reads += 1;
    const now = isTaking ? (reads > 4 ? 'ACCEPTED' : 'PROCESSING') : state;
    return new Response(JSON.stringify({ pos_loan_id: 'loan-1', state: now }));
  });
  return commands;
}

test.each([
  ['an approved loan is taken', 'APPROVED', 1, false],
  ['what is due at once is paid once, also where the reply is lost', 'APPROVED', 1, true],
  ['one that the lender works on is only waited for', 'PROCESSING', 0, false],
])('%s', async (_, state, sent, isReplyLost) => {
  const commands = playLender(state, isReplyLost);
  const { result } = await renderHook(() => useAcceptLoan('loan-1'), { wrapper });
  const taken = await act(() => ({ loan: result.current(ACCEPTANCE) }));
  for (let passed = 0; passed < 20; passed += 1) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
  expect((await taken.loan).state).toBe('ACCEPTED');
  expect(commands).toHaveLength(sent);
});

/** A press, and another once the customer has heard that nobody knows yet. */
async function pressTwice(press: () => Promise<unknown>) {
  for (const _ of ['first', 'second']) {
    let error: unknown;
    await act(() => void press().catch((reason) => (error = reason)));
    while (!error) await act(() => jest.advanceTimersByTimeAsync(500));
    expect(isReplyLost(error) || isLate(error)).toBe(true);
  }
}

test('nobody pays what is due at once again while it can’t be read whether they have', async () => {
  let commands = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).method === 'POST') commands += 1;
    return commands === 0
      ? Response.json({ pos_loan_id: 'loan-1', state: 'APPROVED' })
      : Response.json({}, { status: 503 });
  });
  const { result } = await renderHook(() => useAcceptLoan('loan-1'), { wrapper });
  await pressTwice(() => result.current(ACCEPTANCE));
  expect(commands).toBe(1);
});

test('who presses again while the lender still decides applies once', async () => {
  let commands = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).method === 'POST') commands += 1;
    const pos_loan = { pos_loan_id: 'loan-1', state: commands === 0 ? 'STARTED' : 'PROCESSING' };
    return Response.json({ ...pos_loan, pos_loan });
  });
  const { result } = await renderHook(() => useSubmitLoan(), { wrapper });
  await pressTwice(() => result.current({ pos_loan_id: 'loan-1', tcs: [] }));
  expect(commands).toBe(1);
});
