import { checkVersionInRange } from './appVersion';

test.each([
  ['1.10.0', '1.9.9', undefined, true],
  ['1.10.0 (421)', '1.10.0', '1.10.0', true],
  ['1.10.0', undefined, '1.9.9', false],
  ['1.10.0', undefined, '1.11', false],
  ['1.10', undefined, undefined, false],
  ['1.10.0', '', '', true],
])('%s from %s to %s: %s', (currentVersion, minVersion, maxVersion, inRange) => {
  expect(checkVersionInRange({ currentVersion, minVersion, maxVersion })).toBe(inRange);
});
