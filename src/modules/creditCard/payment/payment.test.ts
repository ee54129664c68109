import type { CreditCardAccount, CreditCardTransaction } from '@/domain/creditCard/endpoints';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import {
  type AmountChoice,
  getAmountSelectorConfig,
  isStillPayable,
  type PaymentThresholds,
} from './amounts';
import {
  type EarlierPayment,
  getEarlierPayments,
  getOwed,
  leaveOutScheduled,
} from './earlierPayments';
import { getInitialPaymentDate, isPaidNow } from './paymentDays';
import { getPaymentHints } from './paymentHints';

const OWED = { minimumPaymentDue: 25, statementBalance: 42, currentBalance: 118.57 };

test.each<[string, PaymentThresholds, string[]]>([
  [
    'what is due and what is owed',
    OWED,
    ['minimumPaymentDue', 'statementBalance', 'currentBalance'],
  ],
  [
    'what is past due before a minimum that is the same',
    { ...OWED, pastDueBalance: 25 },
    ['pastDueBalance', 'statementBalance', 'currentBalance'],
  ],
  [
    'one amount where all are the same',
    { minimumPaymentDue: 20, statementBalance: 20, currentBalance: 20 },
    ['currentBalance'],
  ],
  [
    'nothing that is paid already',
    { minimumPaymentDue: 0, statementBalance: 0, currentBalance: 12 },
    ['currentBalance'],
  ],
  [
    'no more than is still owed',
    { ...OWED, pastDueBalance: 25, currentBalance: 30 },
    ['pastDueBalance', 'currentBalance'],
  ],
  ['the balance alone before the first statement', { currentBalance: 12 }, ['currentBalance']],
])('offers %s', (_, thresholds, keys) => {
  expect(getAmountSelectorConfig(thresholds).map(({ key }) => key)).toEqual(keys);
});

test('leaves out what is scheduled, and of a bill only what is paid in time', () => {
  const payment = (amount: number, date: string, isScheduled = true) =>
    ({
      transaction_id: date,
      type: 'PAYMENT',
      status: 'PENDING',
      amount,
      is_cancelable: isScheduled,
      transaction_date: date,
    }) as CreditCardTransaction;
  const earlier = getEarlierPayments([
    payment(30, '2099-01-09'),
    payment(10, '2099-01-10T09:00:00Z'),
    payment(5, '2099-01-02T09:00:00Z', false),
    { ...payment(7, '2098-12-09'), status: 'POSTED' },
    // The bank may keep the day to itself.
    { ...payment(8, ''), transaction_date: undefined },
  ]);
  expect(earlier.map(({ amount }) => amount)).toEqual([30, 10, 5, 8]);
  expect(leaveOutScheduled({ ...OWED, pastDueBalance: 25 }, earlier, '2099-01-09')).toEqual({
    pastDueBalance: 25,
    minimumPaymentDue: 0,
    statementBalance: 12,
    currentBalance: 70.57,
  });
  expect(
    getAmountSelectorConfig(leaveOutScheduled(OWED, [{ id: '', amount: 200, day: '2099' }])),
  ).toEqual([]);
});

const BILL = { key: 'statementBalance', value: 42 } as const;
const OWN = { key: 'CUSTOM', value: 20 } as const;

const ON_ITS_WAY = [{ id: 'new', amount: 20 }];
const SCHEDULED = [{ id: 'new', amount: 20, day: '2099-02-01' }];

test.each<[string, Pick<AmountChoice, 'key' | 'value'>, number, number, EarlierPayment[], boolean]>(
  [
    // What was owed when the customer chose, what is now, and what else has been paid since.
    ['a bill as long as it is the same', BILL, 118.57, 118.57, [], true],
    ['an amount of their own after another purchase', OWN, 118.57, 130, [], true],
    ['no bill that was paid since, though it keeps its amount', BILL, 118.57, 76.57, [], false],
    ['no amount of their own that was paid since', OWN, 118.57, 98.57, [], false],
    ['nor where as much was bought since', OWN, 118.57, 118.57, ON_ITS_WAY, false],
    ['no amount that was scheduled since', OWN, 118.57, 118.57, SCHEDULED, false],
    ['ahead where nothing is owed', OWN, 0, 0, [], true],
    ['not ahead a second time', OWN, 0, -20, [], false],
  ],
)('pays %s', (_, choice, left, total_balance, since, expected) => {
  const account = {
    total_balance,
    statement: { statement_balance: 42, minimum_due: 25, due_date: '2099-01-09' },
  } as CreditCardAccount;
  const before = [{ id: 'known', amount: 5 }];
  const owed = getOwed(account, [...before, ...since]);
  expect(isStillPayable({ ...choice, left, earlier: before }, owed)).toBe(expected);
});

test.each([
  ['less than the minimum', 10, '2099-01-05', [/^At least \$25\.00 is due/]],
  ['the minimum on the last day', 25, '2099-01-09', []],
  ['the minimum a day late', 25, '2099-01-10', [/late fee/]],
  ['all that is owed, though the bill asked for more', 20, '2099-01-05', [], 20],
])(
  'says what is still due after paying %s',
  (_, value, paymentDate, hints, currentBalance = 80) => {
    const payment = {
      amountToPay: { key: 'CUSTOM' as const, value, left: currentBalance, earlier: [] },
      isPayable: true,
      paymentDate,
      thresholds: { minimumPaymentDue: 25, currentBalance },
      dueDate: '2099-01-09',
      isPastDue: false,
      earlier: [],
    };
    expect(getPaymentHints(payment)).toEqual(hints.map((hint) => expect.stringMatching(hint)));
  },
);

test.each<[string, number, EarlierPayment[], RegExp[]]>([
  [
    'all, though as much is on its way',
    80,
    [{ id: '', amount: 80 }],
    [/\$80\.00 hasn’t arrived yet/],
  ],
  ['what is left beside what is on its way', 60, ON_ITS_WAY, []],
  ['all, though some of it is scheduled', 80, SCHEDULED, [/\$20\.00 is already scheduled/]],
  ['ahead after another payment', 90, ON_ITS_WAY, []],
])('warns whoever pays %s', (_, value, earlier, hints) => {
  const payment = {
    amountToPay: { key: 'CUSTOM' as const, value, left: 80, earlier },
    isPayable: true,
    paymentDate: '2099-01-05',
    thresholds: {},
    isPastDue: false,
    balance: 80,
    earlier,
  };
  expect(getPaymentHints(payment)).toEqual(hints.map((hint) => expect.stringMatching(hint)));
});

test('who pays from an overdrawn account is told what helps, not that it may cover the payment', () => {
  const payment = {
    amountToPay: { key: 'CUSTOM' as const, value: 25, left: 80, earlier: [] },
    isPayable: true,
    paymentDate: '2099-01-05',
    thresholds: {},
    isPastDue: true,
    earlier: [],
    paymentSource: {
      financial_device_id: 'checking',
      device_type: 'BANK_ACCOUNT',
      device_subtype: 'POCKET',
      account_name: 'Checking',
      available_balance: -214.6,
    } satisfies FinancialDevice,
  };
  expect(getPaymentHints(payment)).toEqual([expect.stringMatching(/^Checking is overdrawn/)]);
});

describe('a payment made now', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2026-07-01T21:59:00Z', '2026-07-01'],
    ['2026-07-01T22:00:00Z', '2026-07-02'],
    ['2026-07-31T23:30:00Z', '2026-08-01'],
    // New York still has the day before.
    ['2026-01-10T03:00:00Z', '2026-01-10'],
    ['2026-01-10T06:00:00Z', '2026-01-10'],
  ])('at %s counts for %s', (now, day) => {
    jest.useFakeTimers({ now: new Date(now) });
    expect(getInitialPaymentDate()).toBe(day);
    expect(isPaidNow(day)).toBe(true);
  });
});
