/*
 * Feeds lists of statuses to a polling check and looks at its answer to the last one. The check
 * remembers the status before, so the order within a list matters and each case makes its own
 * check.
 */
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { makePollingBreakCheck } from './checkPollingBreak';

const ASKED = 'APPLICATION_VERIFY_PII_REQUIRED';

test.each<[string, ApplicationStatus[], boolean]>([
  ['goes on while the old request still shows', [ASKED, ASKED], false],
  ['goes on while the application is looked at', [ASKED, 'APPLICATION_SUBMITTED'], false],
  ['goes on at a status that decides nothing', ['APPLICATION_PENDING'], false],
  ['ends when it is asked once more', [ASKED, 'APPLICATION_SUBMITTED', ASKED], true],
  [
    'ends also when the bank has it pending in between',
    [ASKED, 'APPLICATION_PENDING', ASKED],
    true,
  ],
  ['ends when terms are asked for', ['APPLICATION_SUBMITTED', 'APPLICATION_TCS_REQUIRED'], true],
  ['ends with a decision', ['APPLICATION_SUBMITTED', 'APPLICATION_DENIED'], true],
])('the wait after a detail was sent again %s', (_, seen, isOver) => {
  const check = makePollingBreakCheck(ASKED);
  // Mapping the whole list builds up the check's memory, and only the final answer is compared. In
  // ASKED, APPLICATION_SUBMITTED, ASKED the second request counts as new because another status
  // came in between, so the answer is true.
  expect(seen.map(check).at(-1)).toBe(isOver);
});
