import { getMerchantCategoryIconName } from './categoryIcons';
import {
  forceTrnsCategory,
  getTransactionIcon,
  getTransactionIconColors,
} from './getTransactionIcon';

test.each([
  ['Coffee Shops', 'TransactionFood'],
  ['Movies & DVDS', 'TransactionEntertainment'],
  ['Cash', 'TransactionServices'],
  ['gas', 'GenericChecking'],
  ['constructor', 'GenericChecking'],
])('a merchant of "%s" has the icon %s', (category, name) => {
  expect(getMerchantCategoryIconName(category).name).toBe(name);
});

test.each([
  ['400', 'Payment issue', 'BillPayError'],
  ['400', undefined, 'BillPay'],
  ['405', 'Canceled', 'BillPay'],
  ['341', undefined, 'LoanRefund'],
  [undefined, undefined, 'Gas'],
])('code %s with the bill %s counts as %s', (code, status, category) => {
  expect(forceTrnsCategory(code, 'Gas', status)).toBe(category);
});

test('what the money did counts before what the shop sells', () => {
  const atm = { category: 'Gas', variant: 'pending', trnCode: '210' } as const;
  expect(getTransactionIconColors(atm).wellColor).toBe('accentA');
  expect(getTransactionIcon(atm).name).toBe('CashControlWithdrawCash');
});

test.each([
  ['cash paid in at a store', { category: 'Cash', trnCode: '121' }, 'MoneyMovementMoneyIn'],
  ['a payment to a loan', { category: 'Loan payment', trnCode: '340' }, 'ProductPayLater'],
  [
    'the late fee of a loan',
    { category: 'Loan payment', trnCode: '340', loanTransactionType: 'LATE_FEE' },
    'GenericFee',
  ],
  [
    'a payment to the credit builder',
    { category: 'Transfer', trnCode: '330' },
    'ProductCreditBuilder',
  ],
])('%s bears its own icon', (_, input, name) => {
  expect(getTransactionIcon({ ...input, variant: 'posted' }).name).toBe(name);
});
