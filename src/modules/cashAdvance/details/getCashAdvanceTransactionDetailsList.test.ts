/*
 * Checks which detail rows each kind of transaction gets and in what order, and what remains when
 * the back end sends only the required fields. The same base transaction is reused with a
 * different source_type each time.
 */
import { CashAdvanceTransactionType } from '@/domain/cashAdvance/endpoints';
import { describeAdvance } from '../describeAdvance';
import { getCashAdvanceTransactionDetailsList } from './getCashAdvanceTransactionDetailsList';

const { Withdrawal, Payment, Fee } = CashAdvanceTransactionType;

/**
 * Both accounts are called Spending on purpose: the place of Checking in the expected values then
 * shows which side was renamed, the destination of a withdrawal or the source of a repayment.
 */
const transaction = {
  trn_id: 'a',
  sequence_number: 1,
  amount: 100,
  date: '2026-05-04T15:00:00',
  trn_code: '350',
  source_account_display_name: 'Spending',
  destination_account_display_name: 'Spending',
  trn_type_display: 'Transfer',
};

test.each([
  [Withdrawal, ['Spending', 'Checking', 'Transfer', 'May 4, 2026 at 3:00 PM']],
  [Payment, ['Checking', 'Spending', 'Transfer', 'May 4, 2026 at 3:00 PM']],
  [Fee, ['May 4, 2026 at 3:00 PM']],
  ['SOMETHING_NEW', []],
])('%s tells %j', (source_type, values) => {
  const rows = getCashAdvanceTransactionDetailsList({ ...transaction, source_type });
  expect(rows.map(({ subtitle }) => subtitle)).toEqual(values);
});

test.each([
  [Withdrawal, 'Cash advance', true],
  [Fee, 'Cash advance fee', true],
  [Payment, 'Repayment', false],
])('%s is told by its kind where the back end says no more', (source_type, title, isDebit) => {
  // Without account names and a type only the date is left, hence one row for each kind.
  const { trn_id, sequence_number, amount, date } = transaction;
  const bare = { trn_id, sequence_number, amount, date, source_type };
  expect(describeAdvance(bare)).toEqual({ title, isDebit });
  expect(getCashAdvanceTransactionDetailsList(bare)).toHaveLength(1);
});
