import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useUpdateProfileUserOnboardingNameMutation } from '@/core/profile/profileMutations';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import { PATIENT, useAwaitApplication } from '../answers/useAwaitApplication';
import { useUpdatePersonNameMutation } from '../onboardingCommandsApi';
import { useLazyGetProfileUser } from '../signUp/profileByScope';
import { doStringsMatch } from './matching';

type Update = { application?: OnboardingApplication; firstName: string; lastName: string };

/**
 * Gives a function that saves an applicant's name, unless it may no longer be changed, and ends once
 * the application shows it.
 */
export function useUpdateNameIfNeeded() {
  const getProfile = useLazyGetProfileUser();
  const [updateProfileName] = useUpdateProfileUserOnboardingNameMutation();
  const [updatePersonName] = useUpdatePersonNameMutation();
  const awaitApplication = useAwaitApplication(PATIENT);

  return async ({ application, firstName, lastName }: Update) => {
    const profileUser = await getProfile();
    const isOpen =
      profileUser.pii_update_status !== ProfilePIIUpdateStatus.RESTRICTED &&
      application?.status === ApplicationStatus.Started;
    const person_id = application?.people[0]?.person_id;
    if (!isOpen || !person_id || !firstName || !lastName) return { profileUser, application };

    const { application_id } = application;
    await updateProfileName({ firstName, lastName }).unwrap();
    await updatePersonName({
      application_id,
      person_id,
      first_name: firstName,
      last_name: lastName,
    }).unwrap();
    const [updatedProfile, updatedApplication] = await Promise.all([
      getProfile(),
      awaitApplication(
        application_id,
        ({ people: [person] }) =>
          doStringsMatch(person?.first_name, firstName) &&
          doStringsMatch(person?.last_name, lastName),
      ),
    ]);
    return { profileUser: updatedProfile, application: updatedApplication };
  };
}
