import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { createPaymentDesk } from '../createPaymentDesk';
import { describeDoubt } from '../describeDoubt';
import { explainTransferError } from '../explainTransferError';
import type { Trail } from '../paymentKinds';
import { settleDoubts } from '../settleDoubts';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

beforeAll(() => vantuStore.setStore(createStore()));
beforeEach(() => {
  jest.useFakeTimers();
  return AsyncStorage.clear();
});

/** What each service calls its endings. */
const PRODUCTS = {
  coins: { made: 'COMPLETED', waiting: 'IN_PROGRESS', canceled: 'CANCELED' },
  shares: { made: 'FILLED', waiting: 'NEW', canceled: 'CANCELED', rejected: 'REJECTED' },
};

/** A service whose replies all get lost, and the books that it keeps meanwhile. */
function openExchange(product: keyof typeof PRODUCTS, isSell: boolean, status?: string) {
  // Another order of just now, which looks the same.
  const ids = ['other'];
  const exchange = { isOpen: false, sent: new Set<string>() };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (!exchange.isOpen) return Response.json({}, { status: 500 });
    const list = ids.map((id) => ({
      id,
      quote_id: id,
      status: id === 'other' ? PRODUCTS[product].made : status,
    }));
    return Response.json({ orders: list, transactions: list });
  });
  const where = { cents: 99_09, isSell, symbol: 'ETH' };
  const trail: Trail =
    product === 'coins'
      ? { type: 'crypto-order', cryptoId: 'account', ...where }
      : { type: 'invest-order', accountId: 'account', ...where };

  /** On a visit of its own. */
  async function place() {
    const quoteId = crypto.randomUUID();
    const payment = {
      name: 'order',
      amount: 99.09,
      payee: 'Ether',
      trail,
      ...(product === 'coins' && { hasNoKey: true, listedAs: quoteId }),
      async send(key: string) {
        const id = key || quoteId;
        // A second order at the same quote costs as much again.
        if (status && (!key || !exchange.sent.has(id))) ids.push(id);
        exchange.sent.add(id);
        throw { status: 'FETCH_ERROR' };
      },
    };
    const ending = createPaymentDesk(createStore())
      .pay({ ...payment, check: 'as often as asked' })
      .then(
        () => 'taken',
        (error: unknown) => {
          const { headerText, subheaderText } = explainTransferError(error, { name: 'saleName' });
          return `${headerText}. ${subheaderText}`;
        },
      );
    await jest.runAllTimersAsync();
    return ending;
  }
  return { exchange, place };
}

const cases = (['coins', 'shares'] as const).flatMap((product) =>
  Object.entries(PRODUCTS[product]).flatMap(([progress, status]) =>
    [true, false].map((isSell) => ({ product, progress, status, isSell })),
  ),
);

const TOLD: Partial<Record<string, string>> = {
  made: 'went through',
  waiting: 'is on its way',
  canceled: 'was canceled',
  rejected: 'was rejected',
};

describe.each(cases)('$product, sold: $isSell, $progress, with every reply lost', (order) => {
  const { product, progress, status, isSell } = order;
  const isTaken = progress === 'made' || progress === 'waiting';

  test('the customer hears so at once where the books can be read', async () => {
    const { exchange, place } = openExchange(product, isSell, status);
    exchange.isOpen = true;
    expect(await place()).toMatch(isTaken ? 'taken' : `Your order was ${progress}`);
  });

  test('they hear so later, and the order is made again only if nothing came of it', async () => {
    const { exchange, place } = openExchange(product, isSell, status);
    await place();
    exchange.isOpen = true;
    const settling = settleDoubts(createStore());
    await jest.runAllTimersAsync();
    const [doubt] = await settling;
    const text = doubt && describeDoubt(doubt);
    expect(text).toMatch(isSell ? /^Your sale of Ether for \$99.09 at/ : /^Your purchase of Ether/);
    expect(text).toContain(TOLD[progress]);

    const next = await place();
    expect(exchange.sent.size).toBe(isTaken ? 1 : 2);
    if (isTaken) expect(next).toContain(`${text} We held this one back`);
  });
});

test('an order that never arrived isn’t taken for another of its kind', async () => {
  const { exchange, place } = openExchange('coins', true);
  exchange.isOpen = true;
  expect(await place()).toContain('We can’t see your sale yet');
  expect(await place()).toContain('We can’t see your sale yet');
  expect(exchange.sent.size).toBe(1);
});
