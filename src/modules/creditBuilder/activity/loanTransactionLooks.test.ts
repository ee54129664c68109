import { templateTs1 } from '@/core/strings/templateTs1';
import { getLoanTransactionIcon, getLoanTransactionSubheader } from './loanTransactionLooks';
import './strings';

test.each([
  [undefined, 'GenericCheck', '$5 payment'],
  ['PAYMENT', 'GenericCheck', '$5 payment'],
  ['AUTOPAY_PAYMENT', 'GenericCheck', '$5 autopay payment'],
  ['LATE_FEE', 'GenericFee', '$5 late fee'],
  ['PAYOUT', undefined, '$5 back to you'],
  ['FAILED_PAYMENT', 'GenericClose', '$5 payment didn’t go through'],
  ['FAILED_AUTOPAY_PAYMENT', 'GenericClose', '$5 autopay didn’t go through'],
])('%s', (kind, icon, text) => {
  expect(getLoanTransactionIcon(kind).icon).toBe(icon);
  expect(templateTs1(getLoanTransactionSubheader(kind), { amount: '$5' })).toBe(text);
});
