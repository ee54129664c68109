import AsyncStorage from '@react-native-async-storage/async-storage';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import { type Doubt, type Ending, endDoubt, keepDoubt } from './execution/doubts';
import { lastUseKey } from './lastUses';

jest.mock('@/platform/secureStorage/secureStorage');

const SENT_AT = Date.now() - 60_000;

const paymentTo = (type: 'bill-payment' | 'pocket-to-person'): Doubt => ({
  amount: 25,
  payee: 'City Power',
  trail: { type, pocketId: 'checking', isMoneyOut: true, cents: 2500 },
  since: SENT_AT,
});

const lastUse = (use: Parameters<typeof lastUseKey>[1]) =>
  getItemFromAsyncStorage(lastUseKey('me', use));

beforeEach(() => AsyncStorage.clear());

test.each<[Ending | undefined, string | null]>([
  ['told', String(SENT_AT)],
  // Its reply was lost, and its trace was found later.
  ['made', String(SENT_AT)],
  ['never made', null],
  [undefined, null],
])('a bill whose payment ends as %s was last paid at %s', async (ending, time) => {
  await keepDoubt('me', 'bill', paymentTo('bill-payment'));
  await endDoubt('me', 'bill', ending);
  expect(await lastUse('LAST_BILL_PAY_FLOW')).toBe(time);
});

test('money sent to a person is another use than a bill', async () => {
  await keepDoubt('me', 'Ana', paymentTo('pocket-to-person'));
  await endDoubt('me', 'Ana', 'told');
  expect(await lastUse('LAST_VANTU_TO_VANTU_TRANSFER')).toBe(String(SENT_AT));
  expect(await lastUse('LAST_BILL_PAY_FLOW')).toBeNull();
});
