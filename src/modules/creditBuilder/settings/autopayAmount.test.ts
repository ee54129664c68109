import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { getAutopayAmount } from './autopayAmount';

const auto_pay_limits = { minimum_amount: 25, maximum_amount: 150 };
const due = (due_status: 'DUE' | 'OVERDUE', minimum_amount_due: number) => ({
  credit_builder_payment_summary: { due_status, minimum_amount_due },
});

test.each<[string, Partial<CreditBuilderPocket>, number | undefined, number | undefined]>([
  ['is off', { auto_pay_limits }, undefined, 25],
  ['is off, and another amount was chosen', { auto_pay_limits }, 40, 40],
  ['is on', { auto_pay_limits, auto_pay: { amount: 60 } }, undefined, 60],
  ['is on for an amount that isn’t told', { auto_pay_limits, auto_pay: {} }, undefined, undefined],
  ['is off without limits', due('DUE', 30), undefined, 30],
  ['is off without limits while two months are late', due('OVERDUE', 60), undefined, undefined],
])('autopay that %s', (_, pocket, chosen, expected) => {
  expect(getAutopayAmount(pocket as CreditBuilderPocket, chosen)).toBe(expected);
});
