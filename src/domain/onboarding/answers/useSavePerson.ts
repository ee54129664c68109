/*
 * Saves a name or an e-mail in two steps: the update is sent with the applicant's ids, then the
 * application is polled until its first person shows the same value. Both hooks resolve with what
 * the poll gives, and a failed update rejects before any polling.
 */
import { doStringsMatch } from '../banking/matching';
import {
  useUpdatePersonEmailMutation,
  useUpdatePersonNameMutation,
} from '../onboardingCommandsApi';
import { useApplicant } from './useApplicant';
import { useAwaitApplication } from './useAwaitApplication';

/** Each gives a function that saves an answer in the application and ends once it is there. */

export function useSavePersonName() {
  const getApplicant = useApplicant();
  const [updateName] = useUpdatePersonNameMutation();
  const awaitApplication = useAwaitApplication();

  return async ({ firstName, lastName }: { firstName: string; lastName: string }) => {
    // Fetched at each save and not at render, so the update and the poll use the same ids.
    const applicant = getApplicant();
    await updateName({ ...applicant, first_name: firstName, last_name: lastName }).unwrap();
    // Both parts have to match, or a reply with just one of them changed would end the wait too
    // early.
    return awaitApplication(
      applicant.application_id,
      ({ people: [person] }) =>
        doStringsMatch(person?.first_name, firstName) &&
        doStringsMatch(person?.last_name, lastName),
    );
  };
}

export function useSavePersonEmail() {
  const getApplicant = useApplicant();
  const [updateEmail] = useUpdatePersonEmailMutation();
  const awaitApplication = useAwaitApplication();

  return async (email: string) => {
    const applicant = getApplicant();
    await updateEmail({ ...applicant, email }).unwrap();
    return awaitApplication(applicant.application_id, ({ people: [person] }) =>
      doStringsMatch(person?.email, email),
    );
  };
}
