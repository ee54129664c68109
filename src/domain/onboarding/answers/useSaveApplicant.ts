import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import type { Logger } from '@/core/logger/baseLogger';
import {
  useUpdateProfileUserOnboardingDOBMutation,
  useUpdateProfileUserOnboardingEmailMutation,
  useUpdateProfileUserOnboardingNameMutation,
  useUpdateProfileUserOnboardingSSNMutation,
} from '@/core/profile/profileMutations';
import { useUpdateProfileUserOpenHomeAddressMutation } from '@/domain/profile/addressCommands';
import { failedToSaveTaxId, NotSavedError } from '../onboardingErrors';

/** Who applies, as the fields show it. What isn't given is on file already. */
export type Applicant = {
  homeAddress?: FormAddress;
  email?: string;
  firstLastName?: { firstName: string; lastName: string };
  ssnOrItin?: string;
  dateOfBirth?: string;
};

/** As operators know the updates. */
const LOGGED_AS: Record<keyof Applicant, string> = {
  email: 'email',
  homeAddress: 'home address',
  firstLastName: 'name',
  dateOfBirth: 'DOB',
  ssnOrItin: 'SSN',
};

/**
 * Gives a function that saves who applies in their profile. It saves all it can, so that the customer hears at
 * once of everything that wasn't taken, and fails then: nobody is judged by details that weren't saved.
 */
export function useSaveApplicant(logger: Pick<Logger, 'error'>) {
  const [updateEmail] = useUpdateProfileUserOnboardingEmailMutation();
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();
  const [updateDob] = useUpdateProfileUserOnboardingDOBMutation();
  const [updateSsn] = useUpdateProfileUserOnboardingSSNMutation();

  return async ({ email, homeAddress, firstLastName, ssnOrItin, dateOfBirth }: Applicant) => {
    const dob = dateOfBirth && formatDisplayDateForApplication(dateOfBirth);
    const ssn = ssnOrItin && formatDisplaySsnOrItinForApplication(ssnOrItin);
    const updates: [field: keyof Applicant, update: Promise<unknown> | undefined | ''][] = [
      ['email', email && updateEmail({ email }).unwrap()],
      ['homeAddress', homeAddress && updateHomeAddress(convertToAddress(homeAddress)).unwrap()],
      ['firstLastName', firstLastName && updateName(firstLastName).unwrap()],
      ['dateOfBirth', dob && updateDob({ dob }).unwrap()],
      ['ssnOrItin', ssn && updateSsn({ ssn }).unwrap().catch(failedToSaveTaxId)],
    ];
    const results = await Promise.allSettled(updates.map(([, update]) => update));
    const failed = updates.flatMap(([field], index) => {
      const result = results[index];
      if (result?.status !== 'rejected') return [];
      logger.error(`Update ${LOGGED_AS[field]} command failed`, { error: result.reason });
      return [{ field, error: result.reason }];
    });
    const refused = failed.filter(({ error }) => !isReplyLost(error) && !isNotSent(error));
    if (refused.length > 0) throw new NotSavedError(refused.map(({ field }) => field));
    // Nothing is wrong with what wasn't heard.
    if (failed[0]) throw failed[0].error;
  };
}
