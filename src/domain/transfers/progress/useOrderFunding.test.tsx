import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { cardAccount, makePocket } from '@/domain/banking/accountsForTests';
import { openPayer } from './payerForTests';
import { useOrderFunding } from './useOrderFunding';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
const mockNetwork = { isConnected: true };
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => mockNetwork }));

type Answer = { status: number; type?: string; amount?: number };

type Price = number | 'offline';

/** Has an order paid by card at one price after the other, and gives the commands that went out. */
async function payAt(context: 'CRYPTOCURRENCY' | 'INVEST', prices: Price[], ...answers: Answer[]) {
  jest.useFakeTimers();
  void AsyncStorage.clear();
  const sent: Record<string, unknown>[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.url.includes('/pockets?')) return Response.json([makePocket()]);
    if (request.method !== 'POST') return Response.json({ transactions: [] });
    sent.push(await request.json());
    const { status, ...body } = answers.shift() ?? { status: 200 };
    if (status === 0) throw new TypeError('Network request failed');
    return Response.json({ debit_card_funding_id: 'paid', ...body }, { status });
  });
  const { wrapper } = await openPayer();
  const { result } = await renderHook(() => useOrderFunding(context), { wrapper });
  for (const price of prices) {
    mockNetwork.isConnected = price !== 'offline';
    await act(async () => {
      const ending = result.current.fund(cardAccount(), Number(price) || 50).catch(() => {});
      await jest.runAllTimersAsync();
      await ending;
    });
  }
  return sent;
}

const lost = { status: 0 };

test.each<[string, Price[], Answer[]]>([
  ['has paid', [50, 50.01], []],
  ['may have paid', [50, 50.01], [lost, lost, lost, lost]],
  ['may have paid before the network went', [50, 'offline', 50.01], [lost, lost, lost, lost]],
])(
  'a card that %s isn’t charged again where the order costs a cent more by then',
  async (...[, prices, answers]) => {
    const sent = await payAt('CRYPTOCURRENCY', prices, ...answers);
    const charges = sent.map(({ amount, idempotency_key }) => [amount, idempotency_key].join());
    expect(new Set(charges).size).toBe(1);
  },
);

test('the part of an amount that may have been taken isn’t charged besides', async () => {
  const part = { status: 402, type: 'PARTIAL_AUTH_DECLINE', amount: 25 };
  const sent = await payAt('CRYPTOCURRENCY', [50, 25, 25], part, lost);
  expect(sent.map(({ command_name }) => command_name)).toEqual([
    'DEBIT_CARD_TO_POCKET_START_SEND',
    'DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL',
  ]);
});

test('shares are paid for under a new key once a card was declined', async () => {
  const declined = { status: 402, type: 'DEBIT_FUNDING_ISSUER_DECLINE' };
  const [first, second] = await payAt('INVEST', [50, 50], declined);
  expect(second).toEqual({ ...first, idempotency_key: expect.any(String) });
  expect(second?.idempotency_key).not.toBe(first?.idempotency_key);
});
