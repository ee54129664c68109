import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { describeDueDate } from './CancelledScreens';

test.each<[string, Partial<CreditBuilderPocket>, string]>([
  [
    'the open payment',
    {
      credit_builder_payment_summary: { due_date: '2026-03-20' },
      credit_builder_payment_summary_snapshot: { due_date: '2026-02-20' },
    },
    ' Mar 20',
  ],
  [
    'the last one known',
    {
      credit_builder_payment_summary: {},
      credit_builder_payment_summary_snapshot: { due_date: '2026-02-20' },
    },
    ' Feb 20',
  ],
  ['nobody knows which', {}, ''],
])('an account closed for a payment that was missed: %s', (_, pocket, text) => {
  expect(describeDueDate(pocket as CreditBuilderPocket)).toBe(text);
});
