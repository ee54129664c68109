/*
 * Checks the weekly limit on reminders against a frozen clock.
 */
import { mayRemindOfNearestOffer } from './mayRemindOfNearestOffer';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-08T12:00:00Z') }));

// Exactly seven days are enough, one millisecond less is not. An unreadable date counts as never
// reminded.
test.each([
  [undefined, false, true],
  ['no date', false, true],
  ['2026-05-01T12:00:00.000Z', true, true],
  ['2026-05-01T12:00:00.001Z', false, false],
])('last reminded at %s: home %s, elsewhere %s', (last, home, elsewhere) => {
  expect(mayRemindOfNearestOffer('home', last)).toBe(home);
  expect(mayRemindOfNearestOffer('discover', last)).toBe(elsewhere);
});
