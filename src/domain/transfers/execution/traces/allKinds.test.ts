import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { createPaymentDesk, type Payment } from '../createPaymentDesk';
import { explainTransferError } from '../explainTransferError';
import type { Trail } from '../paymentKinds';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

beforeAll(() => vantuStore.setStore(createStore()));
beforeEach(() => {
  jest.useFakeTimers();
  return AsyncStorage.clear();
});

const pocket = { cents: 42_00, pocketId: 'checking', isMoneyOut: true };

const inPocket =
  (source_type: string, is_debit = true) =>
  (trn_id: string, date: string) => ({ trn_id, date, source_type, is_debit, amount: 42 });

/** Each kind that is paid under a key, and the entry that its books then have. */
const KINDS: [Trail, (id: string, at: string) => object][] = [
  [{ type: 'pocket-to-debit-card', ...pocket }, inPocket('DEBIT_OCT_OUT')],
  [
    { type: 'debit-card-to-pocket', ...pocket, isMoneyOut: false },
    inPocket('DEBIT_CARD_FUNDING', false),
  ],
  [{ type: 'pocket-to-person', ...pocket }, inPocket('VANTU_TO_VANTU')],
  [{ type: 'global-transfer', ...pocket }, inPocket('GLOBAL_TRANSFER')],
  // The bank may write what goes out with a minus.
  [
    { type: 'mailed-check', ...pocket },
    (id, at) => ({ ...inPocket('CHECK')(id, at), amount: -42 }),
  ],
  [{ type: 'bill-payment', ...pocket }, inPocket('BILL_PAY')],
  [
    { type: 'cash-advance', ...pocket, isMoneyOut: false },
    inPocket('CASH_ADVANCE_WITHDRAWAL', false),
  ],
  [{ type: 'cash-advance', ...pocket }, inPocket('CASH_ADVANCE_PAYMENT')],
  [
    { type: 'crypto-order', cryptoId: 'account', symbol: 'BTC', isSell: false, cents: 42_00 },
    (quote_id, created_at) => ({ quote_id, created_at, status: 'COMPLETED' }),
  ],
  [
    { type: 'invest-order', accountId: 'account', symbol: 'GRV', isSell: false, cents: 42_00 },
    (id, transaction_date) => ({ id, transaction_date, status: 'FILLED' }),
  ],
  [
    { type: 'credit-card-payment', creditCardAccountId: 'card', cents: 42_00 },
    (transaction_id, transaction_date) => ({
      transaction_id,
      transaction_date,
      type: 'PAYMENT',
      status: 'PENDING',
      amount: 42,
    }),
  ],
  [
    { type: 'loan-payment', loansAccountId: 'account', loanId: 'loan', cents: 42_00 },
    (item_id) => ({ item_id, status: 'SETTLEMENT_INITIATED', amount: 42 }),
  ],
  [
    { type: 'own-loan-payment', pocketId: 'loan', isByCard: true, cents: 42_00 },
    (trn_id, date) => ({ trn_id, date, amount: -42 }),
  ],
  [
    { type: 'own-loan-payment', pocketId: 'loan', isByCard: false, cents: 42_00 },
    (trn_id, date) => ({ trn_id, date, amount: 42, type: 'PendingTransaction' }),
  ],
  // Its rows may not say what they are.
  [
    { type: 'credit-builder-payment', pocketId: 'builder', cents: 42_00 },
    (trn_id, date) => ({ trn_id, date, amount: -42 }),
  ],
];

/** Books that show an earlier payment of the same amount. */
function openBooks(trail: Trail, toEntry: (id: string, at: string) => object, status?: string) {
  const now = () => new Date().toISOString();
  const entries = [toEntry('earlier', now())];
  const books = { isOpen: true, entries, add: (id: string) => entries.push(toEntry(id, now())) };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { url } = request as Request;
    if (!books.isOpen) return Response.json({}, { status: 400 });
    const lists = {
      transactions: [...entries],
      schedule: [...entries],
      orders: [...entries],
      status,
    };
    const headers = { date: new Date().toUTCString() };
    // A loan's own list may have what the one that it shares with pockets lacks.
    if (url.includes('/pockets/loan/')) return Response.json({ transactions: [] }, { headers });
    const isPlainList = /(loan|credit-builder)-pockets/.test(url);
    return Response.json(isPlainList ? [...entries] : lists, { headers });
  });
  const desk = createPaymentDesk(createStore());
  const pay = async (send: Payment['send'], amount = 42, hasNoKey = false) => {
    const isHeld = (reply: unknown) => (reply as { status: string }).status === 'held';
    const payment = { name: 'payment', amount, payee: 'Somebody', trail, send, isHeld, hasNoKey };
    const ending = desk.pay({ ...payment, check: 'as often as asked' }).then(
      () => 'made',
      (error: unknown) => explainTransferError(error).headerText,
    );
    await jest.runAllTimersAsync();
    return ending;
  };
  return { books, pay };
}

const loseReply = async () => {
  throw { status: 'FETCH_ERROR' };
};

describe.each(KINDS)('every reply to a payment under a key is lost: %j', (trail, toEntry) => {
  test.each([
    ['was made', 'made'],
    ['didn’t arrive', 'We can’t see your transfer yet'],
    ['can’t be looked up', 'We can’t tell yet if your money moved'],
  ])('one that %s', async (fate, told) => {
    const { books, pay } = openBooks(trail, toEntry);
    let isFirst = true;
    const ending = await pay(async (key) => {
      if (isFirst && fate === 'was made') books.add(key);
      if (fate === 'can’t be looked up') books.isOpen = false;
      isFirst = false;
      return loseReply();
    });
    expect(ending).toBe(told);
  });
});

describe('another amount to the same person, after a transfer abroad of which no reply came', () => {
  const trail: Trail = { type: 'global-transfer', ...pocket };
  const HELD = 'This transfer wasn’t sent';

  async function loseFirst(fate: 'was made' | 'never arrived') {
    const bank = openBooks(trail, inPocket('GLOBAL_TRANSFER'));
    const keys = new Set<string>();
    const lose = async (key: string) => {
      if (fate === 'was made' && keys.size === 0) bank.books.add(key);
      keys.add(key);
      bank.books.isOpen = false;
      return loseReply();
    };
    await bank.pay(lose);
    const payOther = () => bank.pay(async (key) => keys.add(key), 63.99);
    return { ...bank, keys, lose, payOther };
  }

  test('one that was made is told of before anything is sent', async () => {
    const { books, keys, payOther } = await loseFirst('was made');
    expect(await payOther()).toBe(HELD);
    books.isOpen = true;
    expect(await payOther()).toBe('Your earlier transfer went through');
    expect(keys.size).toBe(1);
    expect(await payOther()).toBe('made');
    expect(keys.size).toBe(2);
  });

  test('one that is just being made, in another tab perhaps, isn’t taken for this one', async () => {
    const { pay } = openBooks(trail, inPocket('GLOBAL_TRANSFER'));
    let told: string | undefined;
    await pay(async () => {
      told = await pay(async () => {}, 63.99);
    });
    expect(told).toBe(HELD);
  });

  test('one that never arrived is waited for, also when it was tried again meanwhile', async () => {
    const { books, keys, lose, pay, payOther } = await loseFirst('never arrived');
    books.isOpen = true;
    jest.advanceTimersByTime(3 * 60_000);
    await pay(lose);
    books.isOpen = true;
    jest.advanceTimersByTime(3 * 60_000);
    expect(await payOther()).toBe(HELD);
    expect(keys.size).toBe(1);
    jest.advanceTimersByTime(2 * 60_000);
    expect(await payOther()).toBe('made');
    expect(keys.size).toBe(2);
  });
});

test('a payment is looked for whose reply is none that the app can read', async () => {
  const { books, pay } = openBooks(
    { type: 'global-transfer', ...pocket },
    inPocket('GLOBAL_TRANSFER'),
  );
  const ending = await pay(async () => {
    books.add('new');
    throw new TypeError('Cannot read properties of null');
  });
  expect(ending).toBe('made');
});

test.each([
  ['is found beside an earlier one of that day', true, 'made'],
  ['isn’t taken for an earlier one', false, 'We can’t see your transfer yet'],
])('a payment of a loan whose schedule has no ids %s', async (_, isMade, told) => {
  const toEntry = () => ({ status: 'SETTLEMENT_CONFIRMED', date: '2030-01-01', amount: 42 });
  const trail: Trail = { type: 'loan-payment', loansAccountId: 'a', loanId: 'l', cents: 42_00 };
  const { books, pay } = openBooks(trail, toEntry);
  let isFirst = true;
  const ending = await pay(() => {
    if (isMade && isFirst) books.add('new');
    isFirst = false;
    return loseReply();
  });
  expect(ending).toBe(told);
});

test.each([
  ['leaves it out', undefined],
  ['names amounts otherwise', [{ status: 'SETTLEMENT_INITIATED', amount_due: 42 }]],
  ['names what happened otherwise', [{ state: 'PAID', amount: 42 }]],
])('nothing counts as unpaid by the schedule of a loan that %s', async (_, schedule) => {
  const trail: Trail = { type: 'loan-payment', loansAccountId: 'a', loanId: 'l', cents: 42_00 };
  const { pay } = openBooks(trail, () => ({}));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ schedule }));
  expect(await pay(loseReply, 42, true)).toBe('We can’t tell yet if your money moved');
});

test('a payment is found though the rows have no ids, as long as they are pending', async () => {
  const toEntry = (_: string, date: string) => inPocket('VANTU_TO_VANTU')('', date);
  const { books, pay } = openBooks({ type: 'pocket-to-person', ...pocket }, toEntry);
  const ending = await pay(() => {
    books.add('new');
    return loseReply();
  });
  expect(ending).toBe('made');
});

const pendingToPerson = (id: string, date: string) => ({
  ...inPocket('VANTU_TO_VANTU')(id, date),
  type: 'PendingTransaction',
  vantu_to_vantu_details: { vantu_to_vantu_id: id },
});

/** Money for a phone number is pending until it's claimed. */
test.each([
  ['EXTERNAL_MOVE_FUND_IN_PROGRESS', 'made'],
  ['EXTERNAL_MOVE_FUND_REQUESTED', 'We can’t tell yet if your money moved'],
  ['MOVE_FUND_VERIFICATION_REQUIRED', 'We can’t tell yet if your money moved'],
  ['MOVE_FUND_FAILED', 'We can’t see your transfer yet'],
])('a pending payment to a person that is %s', async (status, told) => {
  const trail: Trail = { type: 'pocket-to-person', ...pocket };
  const { books, pay } = openBooks(trail, pendingToPerson, status);
  const ending = await pay(() => {
    books.add('new');
    return loseReply();
  });
  expect(ending).toBe(told);
});

test('a payment that waits for the sender’s answer is never sent a second time', async () => {
  const trail: Trail = { type: 'pocket-to-person', ...pocket };
  const { books, pay } = openBooks(trail, pendingToPerson, 'MOVE_FUND_VERIFICATION_REQUIRED');
  const send = jest.fn(() => {
    books.add('new');
    return loseReply();
  });
  await pay(send, 42, true);
  jest.advanceTimersByTime(6 * 60_000);
  expect(await pay(send, 42, true)).toBe('We can’t tell yet if your money moved');
  expect(send).toHaveBeenCalledTimes(1);
});

test('an earlier payment whose status can’t be read hides no other', async () => {
  const toEntry = (id: string, date: string) =>
    id === 'earlier' ? pendingToPerson(id, date) : inPocket('VANTU_TO_VANTU')(id, date);
  const { books, pay } = openBooks({ type: 'pocket-to-person', ...pocket }, toEntry);
  const answer = jest.mocked(fetch).getMockImplementation() as typeof fetch;
  jest.mocked(fetch).mockImplementation(async (request) => {
    const isStatus = (request as Request).url.includes('/status');
    return isStatus ? Response.json({}, { status: 404 }) : answer(request);
  });
  const ending = await pay(() => {
    books.add('new');
    return loseReply();
  });
  expect(ending).toBe('made');
});

test('a payment that was canceled elsewhere isn’t said to have gone through when it is repeated', async () => {
  const trail = { type: 'bill-payment', ...pocket } as const;
  const { books, pay } = openBooks(trail, inPocket('BILL_PAY'));
  const keys = new Set<string>();
  await pay((key) => {
    keys.add(key);
    books.isOpen = false;
    return loseReply();
  });
  books.isOpen = true;
  // The back end remembers its reply to the key, though the payment has been taken back since.
  const remember = async (key: string) => keys.add(key);
  expect(await pay(remember)).toBe('We already have this transfer');
  expect(keys.size).toBe(1);
  expect(
    await pay((key) => {
      books.add(key);
      return remember(key);
    }),
  ).toBe('made');
  expect(keys.size).toBe(2);
});
