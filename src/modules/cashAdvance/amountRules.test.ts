/*
 * Pins the dollar rules for drawing and repaying a cash advance at their edges, where one cent
 * decides. The two rule runners are judged through verdictOf, which folds a result into one word
 * so that a table row can name it; the two calculations are compared directly.
 */
import { cardAccount, linkedAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import {
  calculateBalanceAfterCashAdvanceTransfer,
  getCashAdvancePaymentAmount,
  runCashAdvancePaymentAmountRules,
  runRequestCashAdvanceAmountRules,
} from './amountRules';

const verdictOf = (result: ReturnType<typeof runRequestCashAdvanceAmountRules>) =>
  result.allow ? 'allowed' : result.errorType;

test.each([
  [0, 'MINIMUM_AMOUNT_NOT_MET'],
  [19.99, 'MINIMUM_AMOUNT_NOT_MET'],
  [20, 'allowed'],
  [200, 'allowed'],
  [200.01, 'LIMIT_REACHED'],
])('of an advance of 20 to 200, %d is %s', (amount, verdict) => {
  const result = runRequestCashAdvanceAmountRules({
    amount,
    minAmountAllowed: 20,
    maxAmountAllowed: 200,
  });
  expect(verdictOf(result)).toBe(verdict);
  // Either refusal must name both limits, the lower one first. The space after 20 in the pattern
  // keeps $200 from passing as $20.
  if (!result.allow)
    expect(result).toMatchObject({ display: true, reason: expect.stringMatching(/\$20 .*\$200 /) });
});

/**
 * With 50 available and 103 owed, a payment of 500 breaks both limits. Expecting
 * INSUFFICIENT_BALANCE for it pins that the balance is checked before the debt.
 */
const checking = pocketAccount({ available_balance: 50 });

test.each([
  ['nothing', undefined, 10, 'INVALID_TRANSFER_ACCOUNT_TYPE'],
  ['a bank', linkedAccount(), 10, 'INVALID_TRANSFER_ACCOUNT_TYPE'],
  ['a card', cardAccount(), 10, 'INVALID_TRANSFER_ACCOUNT_TYPE'],
  ['a pocket', checking, 50, 'allowed'],
  ['a pocket', checking, 50.01, 'INSUFFICIENT_BALANCE'],
  ['a pocket', checking, 500, 'INSUFFICIENT_BALANCE'],
  ['a pocket that holds more', pocketAccount({ available_balance: 500 }), 103.01, 'LIMIT_REACHED'],
  ['a pocket that holds more', pocketAccount({ available_balance: 500 }), 103, 'allowed'],
])('from %s (%#), %s', (_, sourceAccount, paymentAmount, verdict) => {
  const payment = { sourceAccount, paymentAmount, maxAmountAllowed: 103 };
  expect(verdictOf(runCashAdvancePaymentAmountRules(payment))).toBe(verdict);
});

// With 20 owed and -5 available the smaller is -5, which is raised to 0, so an overdrawn pocket
// never yields a negative payment.
test('no more is paid back than is owed and there is', () => {
  expect(getCashAdvancePaymentAmount(50, 20)).toBe(20);
  expect(getCashAdvancePaymentAmount(20, -5)).toBe(0);
});

// A balance of -30 plus 100 leaves 70, while -150 plus 100 stays overdrawn at -50: the result
// isn't cut off at zero.
test('an overdraft takes its part of the advance', () => {
  const after = [-30, 25.1, 0, -150].map((balance) =>
    calculateBalanceAfterCashAdvanceTransfer(balance, 100),
  );
  expect(after).toEqual([70, 125.1, 100, -50]);
});
