import { isApplicationClosedApiError } from '@/core/api/apiErrorPredicates';
import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  useUpdateProfileUserOnboardingDOBMutation,
  useUpdateProfileUserOnboardingSSNMutation,
} from '@/core/profile/profileMutations';
import { useAwaitApplication } from '../answers/useAwaitApplication';
import { useUpdatePersonDobMutation, useUpdatePersonSsnMutation } from '../onboardingCommandsApi';
import { APIError, failedToSaveTaxId, TaxIdRefusedError } from '../onboardingErrors';
import { accountHolderOf } from './applicantOf';
import { isApplicationFieldEditable } from './applicationRules';
import { dobsMatch, ssnsMatch } from './matching';

/** As typed: MM/DD/YYYY, and a tax id with its dashes. */
export type IdentityInfo = { dateOfBirth: string; ssnOrItin: string };

/**
 * Gives a function that saves who an applicant is, as far as it may be changed, and ends once the
 * application shows it.
 */
export function useUpdateIdentityInfo() {
  const [updatePersonSsn] = useUpdatePersonSsnMutation();
  const [updateProfileSsn] = useUpdateProfileUserOnboardingSSNMutation();
  const [updatePersonDob] = useUpdatePersonDobMutation();
  const [updateProfileDob] = useUpdateProfileUserOnboardingDOBMutation();
  const awaitApplication = useAwaitApplication();

  return async ({
    application,
    ...typed
  }: IdentityInfo & { application?: OnboardingApplication }) => {
    const { ids } = accountHolderOf(application);
    const isEditable = isApplicationFieldEditable(application);
    const { ssn, dob } = forApplication(typed);
    // An incomplete answer must not take the place of the one that is there.
    if (isEditable.ssn && !ssn) throw incomplete('No ssn', ErrorType.UpdateSSN);
    if (isEditable.dob && !dob) throw incomplete('No dob', ErrorType.UpdateDOB);
    try {
      if (isEditable.ssn) {
        await updatePersonSsn({ ...ids, ssn })
          .unwrap()
          .catch(failedToSaveTaxId);
        await updateProfileSsn({ ssn }).unwrap().catch(failedToSaveTaxId);
      }
      if (isEditable.dob) {
        await updatePersonDob({ ...ids, dob }).unwrap();
        await updateProfileDob({ dob }).unwrap();
      }
    } catch (error) {
      if (error instanceof TaxIdRefusedError || isApplicationClosedApiError(error)) throw error;
      const { message = 'Update SSN/DOB failed', status } = error as Partial<APIError>;
      throw new APIError({ message, status });
    }
    // What follows compares both with those of other customers, so they must be there.
    return awaitApplication(
      ids.application_id,
      ({ people: [person] }) =>
        (!isEditable.ssn || ssnsMatch(person?.ssn, ssn)) &&
        (!isEditable.dob || dobsMatch(person?.dob, dob)),
    ).catch(() => {
      throw new APIError({ message: 'The application doesn’t show the SSN/DOB yet' });
    });
  };
}

export const forApplication = ({ dateOfBirth, ssnOrItin }: IdentityInfo) => ({
  ssn: formatDisplaySsnOrItinForApplication(ssnOrItin),
  dob: formatDisplayDateForApplication(dateOfBirth),
});

const incomplete = (message: string, type: ErrorType) => new ClientError({ message, type });
