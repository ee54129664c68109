import { isNewToWallet } from './useNavigateToWalletFTUX';

test.each([
  ['2025-08-13', true],
  ['2025-08-12', false],
  ['2025-08-12T00:00:00Z', false],
  [undefined, false],
])('who joined on %s is welcomed: %s', (firstEnrollmentDate, expected) => {
  expect(isNewToWallet(firstEnrollmentDate)).toBe(expected);
});
