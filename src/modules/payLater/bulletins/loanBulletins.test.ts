import { findLoanBulletins } from './loanBulletins';

const NOTHING = {
  isLoanPending: false,
  isLoanPaused: false,
  isLoanRefunded: false,
  isLoanRefundInProcess: false,
  isLoanDelinquent: false,
  isLoanRolledOver: false,
  isLoanInDebtCollection: false,
  isLoanSettledFromHardship: false,
};

test.each<[string, (keyof typeof NOTHING)[], boolean, string[]]>([
  ['nothing unusual', [], false, []],
  [
    'a refund and a late payment',
    ['isLoanRefunded', 'isLoanDelinquent'],
    false,
    ['MerchantRefund', 'DelinquentLoan'],
  ],
  [
    'a refund while another is checked',
    ['isLoanRefundInProcess', 'isLoanRefunded', 'isLoanPaused'],
    false,
    ['ReturnInProcess'],
  ],
  ['a refund that was read of', ['isLoanRefunded', 'isLoanPaused'], true, ['PausedLoan']],
  [
    'all kinds of lateness',
    ['isLoanInDebtCollection', 'isLoanRolledOver', 'isLoanDelinquent'],
    false,
    ['DelinquentLoan'],
  ],
])('%s', (_, flags, isRefundDismissed, names) => {
  const loan = { ...NOTHING, ...Object.fromEntries(flags.map((flag) => [flag, true])) };
  expect(findLoanBulletins(loan, isRefundDismissed).map(({ name }) => name)).toEqual(names);
});
