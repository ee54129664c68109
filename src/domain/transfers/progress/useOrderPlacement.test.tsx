import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { cardAccount, makePocket } from '@/domain/banking/accountsForTests';
import type { Payment } from '../execution/createPaymentDesk';
import { settleDoubts } from '../execution/settleDoubts';
import { openPayer } from './payerForTests';
import { useOrderPlacement } from './useOrderPlacement';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => true,
  usePreventRemove: () => {},
}));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

/** Orders at $50 that a card pays for. */
async function openExchange() {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  const books = { isOpen: false, charges: 0, orders: 0, isChargeLost: false, isOrderLost: true };
  const rows: object[] = [];
  const keys = new Set<string>();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.url.includes('/pockets?')) return Response.json([makePocket()]);
    if (request.url.endsWith('/orders')) {
      const orders = [{ quote_id: 'quote', status: 'COMPLETED' }];
      return Response.json({ orders }, { status: books.isOpen ? 200 : 400 });
    }
    if (request.method !== 'POST') {
      const canRead = books.isOpen || books.charges === 0;
      return Response.json({ transactions: [...rows] }, { status: canRead ? 200 : 400 });
    }
    const { idempotency_key: key } = await request.json();
    if (!keys.has(key)) {
      keys.add(key);
      books.charges += 1;
      rows.push({ trn_id: `paid ${books.charges}`, amount: 50, is_debit: false, date: new Date() });
    }
    if (books.isChargeLost) throw new TypeError('Network request failed');
    return Response.json({ debit_card_funding_id: 'paid' });
  });
  const { store, wrapper } = await openPayer();
  const order: Payment = {
    name: 'order',
    amount: 50,
    payee: 'Bitcoin',
    check: 'as often as asked',
    trail: {
      type: 'crypto-order',
      cents: 50_00,
      cryptoId: 'account',
      symbol: 'BTC',
      isSell: false,
    },
    hasNoKey: true,
    listedAs: 'quote',
    send: async () => {
      books.orders += 1;
      if (books.isOrderLost) throw { status: 'FETCH_ERROR' };
    },
  };

  /** Gives what the customer was told of a failure. */
  async function visit({ tries = 1, name = 'order', follow = async () => {} } = {}) {
    const onFailed = jest.fn();
    const options = { product: 'Crypto', saleRefusalHeader: '', onPlaced() {}, onFailed } as const;
    const logger = new EnhancedLogger({ namespace: 'Order', teamTag: 'HODL' });
    const { result, unmount } = await renderHook(() => useOrderPlacement({ ...options, logger }), {
      wrapper,
    });
    for (let count = 0; count < tries; count += 1) {
      await act(async () => {
        const toPayment = () => ({ ...order, name });
        void result.current.place({ card: cardAccount(), amount: 50, toPayment, follow });
        await jest.advanceTimersByTimeAsync(60_000);
      });
    }
    await unmount();
    const [[words] = []] = onFailed.mock.calls;
    return words && `${words.headerText}: ${words.subheaderText}`;
  }
  return { store, books, visit };
}

test('a card isn’t charged anew for an order that was placed before, though nobody knew', async () => {
  const { books, visit } = await openExchange();
  const told = await visit();
  expect(told).toContain('We can’t tell yet if your money moved');
  expect(told).toContain('If nothing was bought, the $50.00 from your card is in your checking');
  books.isOpen = true;
  expect(await visit()).toContain('Your earlier order went through');
  expect(books.charges).toBe(1);
});

test('a card that has paid isn’t told as an order, and isn’t charged anew for it', async () => {
  const { store, books, visit } = await openExchange();
  books.isChargeLost = true;
  await visit();
  books.isOpen = true;
  const settled = settleDoubts(store);
  await jest.runAllTimersAsync();
  expect(await settled).toHaveLength(1);
  const { charges } = books;
  expect(await visit({ tries: 2 })).toContain('Your card has paid, but nothing was bought yet');
  expect(books.charges).toBe(charges);
});

test('a card pays for the next order, too, where the app was closed before the first was confirmed', async () => {
  const { books, visit } = await openExchange();
  books.isOrderLost = false;
  await visit({ follow: () => new Promise(() => {}) });
  books.isOpen = true;
  expect(await visit({ name: 'other coins' })).toBeUndefined();
  expect(books).toMatchObject({ charges: 2, orders: 2 });
});
