import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { getBalanceCardFooter } from './balanceCardFooter';

const account = {
  total_balance: 118.57,
  statement: { due_date: '2026-03-01', statement_balance: 42, minimum_due: 25 },
  is_autopay_enrolled: false,
  user_features: { can_make_payment: true },
} as CreditCardAccount;
const past_due = { past_due_amount: 25, past_due_days: 1 };

test.each<[string, Partial<CreditCardAccount>, string, 'button' | 'disabled' | 'none']>([
  ['is due', {}, 'Payment due Mar 1', 'button'],
  ['is due, but can’t be paid here', { user_features: {} }, 'Payment due Mar 1', 'disabled'],
  ['isn’t owed', { total_balance: 0, past_due }, 'No payment due', 'none'],
  ['is a day late', { past_due }, '$25.00 is 1 day past due', 'button'],
  [
    'isn’t late any more',
    { past_due: { past_due_amount: 0, past_due_days: 0 } },
    'Payment due Mar 1',
    'button',
  ],
  [
    'was due on a day that isn’t known',
    { statement: { due_date: '', statement_balance: 42, minimum_due: 25 } },
    'Payment due -',
    'button',
  ],
  ['is no statement’s yet', { statement: undefined }, 'No payment due', 'button'],
  ['has no least to pay', { statement: { due_date: '2026-03-01' } }, 'No payment due', 'button'],
  ['pays itself', { is_autopay_enrolled: true }, 'Autopay Mar 1 · Statement balance', 'button'],
])('says of a balance that %s: %j', (_, changed, text, button) => {
  const footer = getBalanceCardFooter({ ...account, ...changed });
  expect(footer.eyebrow.text).toBe(text);
  const shown = footer.hideButton ? 'none' : footer.buttonDisabled ? 'disabled' : 'button';
  expect(shown).toBe(button);
});

test.each([
  [30, false],
  [31, true],
])('after %d days past due, help is offered: %p', (past_due_days, isOffered) => {
  const footer = getBalanceCardFooter({ ...account, past_due: { ...past_due, past_due_days } });
  expect(footer.showPaymentAssistanceInfo).toBe(isOffered);
});
