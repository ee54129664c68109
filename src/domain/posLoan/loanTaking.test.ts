import { createStore } from '@/core/store/createStore';
import { getNetworkState } from '@/platform/networkState';
import { posLoanApplicationApi } from './posLoanApplicationApi';
import { posLoanCommandsApi } from './posLoanCommandsApi';
import { beginPosLoan, selectTakenLoan } from './posLoanOnboardingSlice';
import { selectLoanHeld } from './posLoanSelectors';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: jest.fn(async () => ({})) }));

const loanIn = (state: string) => ({
  application: {
    application_id: 'loan',
    state,
    selected_offer_id: 'six',
    offers: [{ offer_id: 'six', number_of_payments: 6, periodic_payment_amount: 77.87 }],
  },
});

const withoutOffers = ({
  application: { offers: _, ...application },
}: ReturnType<typeof loanIn>) => ({
  application,
});

const acceptance = {
  posLoanId: 'loan',
  payment_method: { type: 'VOSTREL', device_type: 'BANK_ACCOUNT', status: 'APPROVED' },
  autopay_enabled: true,
} as const;

const store = createStore();
const held = () => selectLoanHeld(store.getState());
beforeEach(() => jest.useFakeTimers());
// The cache would hold the process for as long as it keeps what nobody uses.
afterEach(() => {
  store.dispatch(posLoanApplicationApi.util.resetApiState());
  jest.useRealTimers();
});

test.each([
  ['lends', () => Response.json(loanIn('ACCEPTED')), 'loan'],
  [
    'lends, and lists no more offers',
    () => Response.json(withoutOffers(loanIn('ACCEPTED'))),
    'loan',
  ],
  ['asks for a code first', () => Response.json(loanIn('SMS_OTP_STEPUP')), 'maybe'],
  ['is cut off', () => Response.json({}, { status: 504 }), 'maybe'],
  ['refuses the card', () => Response.json({ status: 'CARD_DECLINED' }), 'none'],
  ['refuses', () => Response.json({}, { status: 403 }), 'none'],
])('whoever takes a loan may have it until the lender answers: it %s', async (_, answer, end) => {
  let reply = (_answer: Response) => {};
  const replied = new Promise<Response>((resolve) => {
    reply = resolve;
  });
  // Until then the loan stands as it did.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (request) =>
      (request as Request).method === 'POST'
        ? (await replied).clone()
        : Response.json(loanIn('APPROVED')),
    );
  store.dispatch(beginPosLoan({ posLoanId: 'loan' }));
  const { getPosLoan } = posLoanApplicationApi.endpoints;
  const read = () =>
    store.dispatch(
      getPosLoan.initiate({ posLoanId: 'loan' }, { subscribe: false, forceRefetch: true }),
    );
  await read();
  expect(held()).toBe('none');
  store.dispatch(posLoanCommandsApi.endpoints.acceptPosLoan.initiate(acceptance));
  await jest.advanceTimersByTimeAsync(10);
  await read();
  expect(held()).toBe('maybe');
  reply(answer());
  await jest.advanceTimersByTimeAsync(30_000);
  expect(held()).toBe(end);
  expect(selectTakenLoan(store.getState())?.terms).toEqual(
    end === 'none' ? undefined : { termLength: 6, monthlyInstallmentAmount: 77.87 },
  );
});

test.each([
  ['ACCEPTED', 'loan'],
  ['APPROVED', 'none'],
])('of a loan in doubt the lender’s next word decides: %s', async (state, end) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(loanIn(state)));
  const taken = { loanId: 'loan', held: 'maybe' } as const;
  store.dispatch(beginPosLoan({ posLoanId: 'loan', taken }));
  const { submitPosLoanSmsOTP } = posLoanCommandsApi.endpoints;
  store.dispatch(submitPosLoanSmsOTP.initiate({ posLoanId: 'loan', otp: '123456' }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(held()).toBe(end);
});

test('a loan in doubt stays so for who presses again without a network', async () => {
  jest.mocked(getNetworkState).mockResolvedValueOnce({ isConnected: false });
  store.dispatch(beginPosLoan({ posLoanId: 'loan', taken: { loanId: 'loan', held: 'maybe' } }));
  store.dispatch(posLoanCommandsApi.endpoints.acceptPosLoan.initiate(acceptance));
  await jest.advanceTimersByTimeAsync(1000);
  expect(held()).toBe('maybe');
});

test('an answer that comes after its shopper has left says nothing of what the next one has', async () => {
  let refuse = () => {};
  const refused = new Promise<Response>((resolve) => {
    refuse = () => resolve(Response.json({ status: 'CARD_DECLINED' }));
  });
  jest.spyOn(globalThis, 'fetch').mockReturnValue(refused);
  const { submitPosLoanSmsOTP } = posLoanCommandsApi.endpoints;
  const code = { posLoanId: 'loan', otp: '123456' };
  store.dispatch(beginPosLoan({ posLoanId: 'loan', taken: { loanId: 'loan', held: 'maybe' } }));
  store.dispatch(submitPosLoanSmsOTP.initiate(code));
  await jest.advanceTimersByTimeAsync(10);
  store.dispatch(beginPosLoan({ posLoanId: 'next', taken: { loanId: 'next', held: 'loan' } }));
  refuse();
  await jest.advanceTimersByTimeAsync(1000);
  expect(held()).toBe('loan');
});
