import { DISSOCIATION_MINIMUM_ACCOUNT_AGE, daysSince } from './accountOfPhone';

test('an account’s age counts days of the calendar, whatever the hour', () => {
  const earlyInMay31 = new Date(2025, 4, 31, 0, 30);
  expect(daysSince('2025-05-01', earlyInMay31)).toBe(DISSOCIATION_MINIMUM_ACCOUNT_AGE);
  expect(daysSince('2025-04-30T23:59:00Z', earlyInMay31)).toBe(31);
  expect(daysSince(undefined, earlyInMay31)).toBe(0);
});
