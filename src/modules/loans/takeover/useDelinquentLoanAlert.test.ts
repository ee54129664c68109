/*
 * Checks the alert level and its storage key together, by the key that a number of late days leads
 * to.
 */
import { delinquentLoanAlertKey, getDelinquentLoanAlert } from './useDelinquentLoanAlert';

// The rows sit on both sides of each limit, such as 6 and 7, since a level starts on its own day.
test.each([
  [0, undefined],
  [3, undefined],
  [4, 'SEEN_4_DAYS'],
  [6, 'SEEN_4_DAYS'],
  [7, 'SEEN_7_DAYS'],
  [13, 'SEEN_7_DAYS'],
  [14, 'SEEN_14_DAYS'],
  [27, 'SEEN_14_DAYS'],
  [28, 'SEEN_28_DAYS'],
  [90, 'SEEN_28_DAYS'],
])('%s days late: %s', (days, seen) => {
  const alert = getDelinquentLoanAlert(days);
  expect(alert && delinquentLoanAlertKey('me', alert, 'p9')).toBe(
    seen && `me:${seen}_DELINQUENT_LOAN_ALERT:p9`,
  );
});
