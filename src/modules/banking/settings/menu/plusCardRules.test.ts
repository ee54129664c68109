/*
 * Checks the card's visibility rule, the renewal rule and the naming of months, with fixed dates
 * throughout.
 */
import { isPlusRenewal, nameOfMonth, userCantViewVantuCashPlusCard } from './plusCardRules';

/**
 * The one combination that shows the card.
 */
const allowed = {
  isBankingUser: true,
  isLiteUser: false,
  isUserRestricted: false,
  isPointsAvailable: true,
  userCanViewDirectDepositCta: true,
};

test('the card shows only where nothing speaks against it', () => {
  expect(userCantViewVantuCashPlusCard(allowed)).toBe(false);
  // Flips one condition at a time, so a condition dropped from the rule makes its own round fail.
  for (const [key, value] of Object.entries(allowed)) {
    expect(userCantViewVantuCashPlusCard({ ...allowed, [key]: !value })).toBe(true);
  }
});

// Date counts months from zero: 2 is March.
test.each([
  ['in its first month', new Date(2024, 2, 31), false],
  ['a month later', new Date(2024, 1, 1), true],
  ['a year later', new Date(2023, 2, 1), true],
  ['never granted', undefined, false],
])('%s, being earned again is %s', (_, firstGranted, isRenewal) => {
  expect(isPlusRenewal('03-2024', firstGranted)).toBe(isRenewal);
});

test('a month has its name, and this month’s where none is given', () => {
  // The clock is fixed in December, so the fallback has a known answer; month 13 doesn't parse and
  // takes it too.
  jest.useFakeTimers({ now: new Date(2026, 11, 27) });
  const months = ['03-2024', undefined, '13-2024'].map((month) => nameOfMonth(month));
  expect(months).toEqual(['March', 'December', 'December']);
});
