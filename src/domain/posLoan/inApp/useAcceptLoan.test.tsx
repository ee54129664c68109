import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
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
