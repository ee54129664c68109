/*
 * Checks the rounding: 3 percent of 33.33 is 0.9999, which becomes 1.
 */
import { getCashAdvanceFee } from './getCashAdvanceFee';

test('a fee is in whole cents', () => {
  expect([getCashAdvanceFee(33.33, 3), getCashAdvanceFee(50, 3)]).toEqual([1, 1.5]);
});
