import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { useAcceptLoan } from './loanSteps';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => 'key' }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));

const store = createStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  store.dispatch(customerLeft());
  jest.useRealTimers();
});

const ACCEPTANCE: Parameters<ReturnType<typeof useAcceptLoan>>[0] = {
  selected_offer_id: 'offer',
  payment_method: {
    details: { type: 'BANKING_POCKET_AGGREGATE', pocket_id: 'pocket' },
    autopay_enabled: false,
  },
  tcs: [],
};

/** The lender has answered once the loan was read some times. */
function playLender(state: string) {
  const commands: Request[] = [];
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'POST') {
      commands.push(request);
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
  ['an approved loan is taken, under a key', 'APPROVED', 1],
  ['one that the lender works on is only waited for', 'PROCESSING', 0],
])('%s', async (_, state, sent) => {
  const commands = playLender(state);
  const { result } = await renderHook(() => useAcceptLoan('loan-1'), { wrapper });
  const taken = await act(() => ({ loan: result.current(ACCEPTANCE) }));
  for (let passed = 0; passed < 20; passed += 1) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
  expect((await taken.loan).state).toBe('ACCEPTED');
  expect(commands).toHaveLength(sent);
  for (const { headers } of commands) expect(headers.get(IDEMPOTENCY_KEY_HEADER)).toBe('key');
});
