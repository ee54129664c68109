import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import type { PairingState, WalletCard } from '@/domain/wallet/endpoints';
import { haldenWalletApi } from '@/domain/wallet/haldenWalletApi';
import {
  clearTamloPayment,
  selectTamloStatus,
  updateTamloQrCode,
} from '@/domain/wallet/tamloSlice';
import { getNetworkState } from '@/platform/networkState';
import { decodeGrovanePayQrCode } from './grovanePayQrCode';
import { usePaymentCard } from './usePaymentCard';
import { usePollTamloSession } from './usePollTamloSession';
import { useStartTamloSession } from './useStartTamloSession';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: jest.fn(async () => ({})) }));
jest.mock('@/core/enrollments/enrollmentIdSelectors', () => ({
  selectActiveWalletId: () => 'wallet',
}));

const CODE = 'GROVANEPAY.1.PS.0417';
const FIVE_MINUTES = 310;
const visa: WalletCard = { card_id: 'visa', last_4: '4417', state: 'ACTIVE' };
const debit: WalletCard = { card_id: 'debit', last_4: '5309', state: 'ACTIVE' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The services behind a payment, and a customer whose phone has read a register's code. */
async function openRegister(cards: WalletCard[] | null = [visa, debit]) {
  const register = {
    /** Nothing while they can't be read. */
    cards,
    /** Nothing while it is out of reach. */
    state: 'CREATED' as PairingState | undefined,
    session_id: 'session' as string | undefined,
    /** How it answers whoever wants to pay. */
    status: 200,
    replyAfterMs: 0,
    payments: [] as unknown[],
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    const { method, url } = request;
    if (url.includes('/v1/cards')) {
      return Response.json({ cards: register.cards }, { status: register.cards ? 200 : 400 });
    }
    if (url.includes('/v1/wallet/')) return Response.json({ payments: { data: [] } });
    if (url.includes('/v1/default-card')) return Response.json({ default_card_id: 'debit' });
    if (method === 'POST') {
      register.payments.push(await request.json());
      await new Promise((resolve) => setTimeout(resolve, register.replyAfterMs));
    }
    const { session_id, state: session_status } = register;
    const payment = { session_id, card_id: 'debit', session_status };
    const status = session_status ? 200 : 400;
    return Response.json({ payment }, { status: method === 'POST' ? register.status : status });
  });
  const store = createStore();
  const scan = (code: string) => {
    store.dispatch(clearTamloPayment());
    store.dispatch(updateTamloQrCode(code));
  };
  store.dispatch(updateUserId('me'));
  scan(CODE);
  const { result, unmount } = await renderHook(
    () => {
      usePollTamloSession();
      return { ...usePaymentCard(), startSession: useStartTamloSession() };
    },
    {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await wait(20_000);
  return {
    register,
    wait,
    unmount,
    scan: (code: string) => act(() => scan(code)),
    card: () => result.current.card?.card_id,
    pay: () => act(async () => void result.current.startSession('debit')),
    status: () => selectTamloStatus(store.getState()),
    readCardsAgain: () =>
      act(async () => {
        const { getWalletCards } = haldenWalletApi.endpoints;
        void store.dispatch(
          getWalletCards.initiate({ includeRemoved: false }, { forceRefetch: true }),
        );
        await jest.advanceTimersByTimeAsync(20_000);
      }),
  };
}

test.each<[PairingState | undefined, string]>([
  ['CONFIRMED', 'SUCCESS'],
  ['CANCELLED', 'CANCELLED'],
  ['EXPIRED', 'CANCELLED'],
  ['REFUSED', 'REFUSED'],
  ['PAIRED', 'TIMED_OUT'],
  [undefined, 'TIMED_OUT'],
])('a payment that is asked for once and ends as %s shows %s', async (state, end) => {
  const { register, pay, wait, status, card } = await openRegister();
  expect(card()).toBe('debit');
  await pay();
  await pay();
  await wait(1000);
  expect(status()).toBe('POLLING');
  await pay();

  register.state = undefined;
  await wait(5000);
  expect(status()).toBe('POLLING');
  register.state = state;
  for (let second = 0; second < FIVE_MINUTES && status() === 'POLLING'; second += 1) {
    await wait(1000);
  }
  expect(status()).toBe(end);
  expect(register.payments).toEqual([{ card_id: 'debit', qr_code: CODE }]);
});

test('cards that can’t be read end a visit, but no payment that has begun', async () => {
  const { register, pay, wait, status, readCardsAgain } = await openRegister();
  await pay();
  await wait(1000);
  for (const cards of [null, []]) {
    register.cards = cards;
    await readCardsAgain();
    expect(status()).toBe('POLLING');
  }
});

test.each<[string, WalletCard[] | null, string]>([
  ['cards that can’t be read', null, 'ERROR'],
  ['no card', [], 'CARD_FROZEN'],
  [
    'only cards that can’t pay',
    [
      { ...visa, state: 'BLOCKED' },
      { ...debit, card_type: 'ASSOCIATE_DISCOUNT_CARD' },
    ],
    'CARD_FROZEN',
  ],
])('a wallet with %s ends the visit before anything is paid', async (_, cards, end) => {
  const { status, register } = await openRegister(cards);
  expect(status()).toBe(end);
  expect(register.payments).toEqual([]);
});

test.each<[string, number, string]>([
  ['refused', 422, 'ERROR'],
  ['refused as a repeat, as the customer left it and scanned the code again', 409, 'TIMED_OUT'],
  ['asked for without an answer', 503, 'TIMED_OUT'],
  ['begun without a session, so that nobody can ask for its end', 200, 'TIMED_OUT'],
])('a payment that is %s (%i) ends as %s', async (_, reply, end) => {
  const { register, pay, wait, status } = await openRegister();
  Object.assign(register, { session_id: undefined, status: reply });
  await pay();
  await wait(5000);
  expect(status()).toBe(end);
  expect(register.payments).toHaveLength(1);
});

test('without a network, nobody is told that they weren’t charged for a code that may be paid', async () => {
  const { register, pay, wait, status, scan } = await openRegister();
  register.status = 503;
  await scan('GROVANEPAY.1.PS.0001');
  await pay();
  await wait(5000);
  jest.mocked(getNetworkState).mockResolvedValue({ isConnected: false });
  const ends: unknown[] = [];
  for (const code of ['GROVANEPAY.1.PS.0001', 'GROVANEPAY.1.PS.0002']) {
    await scan(code);
    await pay();
    await wait(1000);
    ends.push(status());
  }
  jest.mocked(getNetworkState).mockResolvedValue({});
  expect(ends).toEqual(['TIMED_OUT', 'ERROR']);
  expect(register.payments).toHaveLength(1);
});

test('a reply that comes after the customer left changes nothing', async () => {
  const { register, pay, wait, status, unmount } = await openRegister();
  register.replyAfterMs = 3000;
  await pay();
  await unmount();
  await wait(5000);
  expect(status()).toBe('PAIRING');
});

test.each([
  ['GROVANEPAY.1.FL.0417', { codeType: 'FL' }],
  ['GROVANEPAY.1.XX.0417', { codeType: undefined }],
  ['GROVANEPAY.1.', { codeType: undefined }],
  ['https://example.com/GROVANEPAY.1.PS', undefined],
  ['', undefined],
])('%j is read as %j', (text, code) => expect(decodeGrovanePayQrCode(text)).toEqual(code));
