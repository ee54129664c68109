import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { getAmountOptions, getAmountRefusal, measureLeft } from './amountOptions';

const pocket = (
  due_status: 'DUE' | 'OVERDUE' | 'NONE',
  remaining_amount?: number,
  due_payment_offset_days = 0,
  payments_remaining?: number,
) =>
  ({
    auto_pay_limits: { minimum_amount: 25, maximum_amount: 150 },
    credit_builder_payment_summary: {
      due_status,
      remaining_amount,
      due_payment_offset_days,
      payments_remaining,
    },
  }) as CreditBuilderPocket;

test.each<[string, CreditBuilderPocket, number, string]>([
  ['what is due, or all', pocket('DUE', 175), 25, '$25.00 Due now, $175.00 All that’s left'],
  ['what is late', pocket('OVERDUE', 200), 50, '$50.00 Past due, $200.00 All that’s left'],
  ['the next month ahead', pocket('NONE', 150), 0, '$25.00 Next payment, $150.00 All that’s left'],
  ['what is due in 30 days', pocket('DUE', undefined, 30), 25, '$25.00 Next payment'],
  ['the last payment once', pocket('DUE', 25), 25, '$25.00 Due now'],
  ['what is late, where nobody knows what is left', pocket('OVERDUE'), 50, '$50.00 Past due'],
  ['nothing of a paid account', pocket('NONE', 0), 0, ''],
  ['nothing after the last payment', pocket('NONE', undefined, 0, 0), 0, ''],
])('one press pays %s', (_, account, due, expected) => {
  const options = getAmountOptions(account, due);
  expect(options.map(({ label, secondaryLabel }) => `${label} ${secondaryLabel}`).join(', ')).toBe(
    expected,
  );
});

test('no more can be paid than is left', () => {
  expect(getAmountRefusal(pocket('DUE', 175), 175)).toBeUndefined();
  expect(getAmountRefusal(pocket('DUE', 175), 175.01)).toMatch(/\$175.00/);
  expect(getAmountRefusal(pocket('DUE'), 30)).toBeUndefined();
});

test('a fee that is paid lowers what is left, also where the back end doesn’t tell that', () => {
  const owing = (admin_fee_due: number) =>
    ({
      credit_builder_payment_summary: { minimum_amount_due: 0, admin_fee_due },
    }) as CreditBuilderPocket;
  expect(measureLeft(owing(0))).toBeLessThan(measureLeft(owing(9)));
});
