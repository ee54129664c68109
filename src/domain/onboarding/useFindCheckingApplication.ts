import { readEnrollments } from '@/core/enrollments/enrollmentQueries';
import { hasClosedChecking } from '@/core/enrollments/enrollmentRules';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { getSession } from '@/core/session/getSession';
import { getTrueTime } from '@/core/time/backEndTime';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { useFindApplication } from './useFindApplication';

/**
 * The same as `useFindApplication`, for a checking account. What opened one that is closed by now counts no more:
 * its customer would read that they are approved, and get no account.
 */
export function useFindCheckingApplication() {
  const findApplication = useFindApplication();
  return async (application_id: string): Promise<OnboardingApplication | undefined> => {
    const found = await findApplication(application_id);
    return found && isApprovedLongAgo(found) && (await isAccountClosed()) ? undefined : found;
  };
}

/** What was approved just now may be another account that is still opening, and nobody should apply again. */
const isApprovedLongAgo = ({ status, last_updated }: OnboardingApplication): boolean =>
  status === ApplicationStatus.Approved && Date.parse(last_updated) < getTrueTime() - DAY_IN_MS;

async function isAccountClosed(): Promise<boolean> {
  const session = await getSession();
  return session !== undefined && hasClosedChecking(await readEnrollments(session));
}
