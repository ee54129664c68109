/*
 * Checks which bulletins a loan gets, and in what order, by running findLoanBulletins over a table
 * of loans and comparing only the names that come back.
 */
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import { findLoanBulletins } from './loanBulletins';

/**
 * One refund entry is enough to make the loan count as refunded, whatever its state.
 */
const schedule: PayLaterLoanWithSchedule['schedule'] = [
  { item_id: 'refund', status: 'CUSTOMER_REFUNDED', date: '2030-01-01' },
];

// Each row holds the title, the loan's fields, whether the refund was dismissed, and the expected
// names. With the refund dismissed, the paused loan falls through to PausedLoan, the next match in
// the same group.
test.each<[string, Partial<PayLaterLoanWithSchedule>, boolean, string[]]>([
  ['nothing unusual', { state: 'NORMAL' }, false, []],
  [
    'a refund and a late payment',
    { state: 'DELINQUENT', schedule },
    false,
    ['MerchantRefund', 'DelinquentLoan'],
  ],
  [
    'a refund while another return is checked',
    { state: 'PAUSED', pause_reason: 'RETURN', schedule },
    false,
    ['ReturnInProcess'],
  ],
  ['a refund that was read of', { state: 'PAUSED', schedule }, true, ['PausedLoan']],
  ['that a canceled loan is over', { state: 'CANCELLED', schedule }, false, ['CanceledLoan']],
  [
    'lateness, although the payment joined the next one',
    { state: 'DELINQUENT', is_rolled_over: true },
    false,
    ['DelinquentLoan'],
  ],
  [
    'a missed payment before collection',
    { state: 'DEBT_COLLECTION', is_rolled_over: true },
    false,
    ['RolledOverLoan'],
  ],
])('%s', (_, loan, isRefundDismissed, names) => {
  const bulletins = findLoanBulletins(loan as PayLaterLoanWithSchedule, isRefundDismissed);
  expect(bulletins.map(({ name }) => name)).toEqual(names);
});
