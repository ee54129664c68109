/*
 * Checks which amount and date each due status leads to, including a missing summary and an
 * unknown status.
 */
import type { CreditLinePaymentSummary } from '@/domain/banking/endpoints';
import { getCreditLineDuePaymentInfo } from './getCreditLineDuePaymentInfo';

const date = '2027-01-15';
/**
 * The two amounts differ, so a result shows which field it came from: 25 is the due one, 40 the
 * overdue one.
 */
const amounts = { due_payment_amount: 25, overdue_payment_amount: 40, due_payment_date: date };

// toEqual treats an undefined dueDate like an absent one, which is what the cases without a
// payment return.
test.each<[string, CreditLinePaymentSummary | undefined, number, string | undefined]>([
  ['no summary', undefined, 0, undefined],
  ['nothing due', { ...amounts, due_status: 'NONE' }, 0, undefined],
  ['a payment due', { ...amounts, due_status: 'DUE' }, 25, date],
  ['one without an amount', { due_status: 'DUE', due_payment_date: date }, 0, date],
  ['a late payment', { ...amounts, due_status: 'OVERDUE' }, 25, date],
  ['only a late one', { ...amounts, due_status: 'OVERDUE', due_payment_amount: 0 }, 40, date],
  ['a status the app doesn’t know', { ...amounts, due_status: 'LATE' as 'DUE' }, 0, undefined],
])('with %s', (_, payment_summary, minimumPaymentDue, dueDate) => {
  expect(getCreditLineDuePaymentInfo({ payment_summary })).toEqual({ minimumPaymentDue, dueDate });
});
