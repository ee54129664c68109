import { getPaymentAmountFault } from './paymentLimits';

test.each([
  [500.01, 500, 'above balance'],
  [500, 500, undefined],
  [10_000, undefined, 'above maximum'],
  [9999.99, undefined, undefined],
  [0.01, 0, undefined],
  [0.001, 500, 'too little'],
  [Number.NaN, 500, 'too little'],
])('$%d of a balance of $%p: %p', (amount, balance, fault) => {
  expect(getPaymentAmountFault(amount, balance)).toBe(fault);
});
