import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { openPayer } from '../progress/payerForTests';
import { usePaymentUnderWay } from './usePaymentUnderWay';
import { useSettleDoubts } from './useSettleDoubts';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  usePreventRemove: () => {},
}));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

test('whoever pays on a page that can’t be drawn any more hears all the same that the money moved', async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  const transactions: object[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const isOfPockets = (request as Request).url.includes('/pockets?');
    return Response.json(isOfPockets ? [] : { transactions });
  });
  const { wrapper } = await openPayer();
  const tell = jest.fn();
  await renderHook(() => useSettleDoubts(tell), { wrapper });

  const logger = new EnhancedLogger({ namespace: 'Bill', teamTag: 'MONEY' });
  const options = { logger, failure: 'Unable to pay', leave: jest.fn() };
  const page = await renderHook(() => usePaymentUnderWay(options), { wrapper });
  const { promise, resolve } = Promise.withResolvers<void>();
  await act(async () => {
    void page.result.current.pay({
      name: 'bill',
      amount: 25,
      payee: 'Power & Light',
      check: 'as often as asked',
      trail: { type: 'bill-payment', pocketId: 'checking', isMoneyOut: true, cents: 25_00 },
      send: () => promise,
    });
    await jest.advanceTimersByTimeAsync(2000);
  });
  await page.unmount();
  transactions.push({ trn_id: 'paid', amount: 25, is_debit: true, date: new Date() });
  resolve();
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(tell.mock.calls).toEqual([[expect.stringContaining('Power & Light'), expect.anything()]]);
});
