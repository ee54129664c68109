import { ClientError, ErrorType } from '@/core/errors/ClientError';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';

/** The ids that go with whatever is saved or submitted; without them nothing can be sent. */
export function applicantOf(application?: OnboardingApplication) {
  const person = application?.people[0];
  if (!application) {
    throw new ClientError({ message: 'No application', type: ErrorType.NoApplication });
  }
  if (!person?.person_id) {
    throw new ClientError({ message: 'No personId', type: ErrorType.NoPersonID });
  }
  const { application_id } = application;
  return { ids: { application_id, person_id: person.person_id }, person };
}

/** The same for what the profile keeps too. */
export function accountHolderOf(application?: OnboardingApplication) {
  const applicant = applicantOf(application);
  if (!applicant.person.user_id) {
    throw new ClientError({ message: 'No userId', type: ErrorType.NoUserID });
  }
  return applicant;
}
