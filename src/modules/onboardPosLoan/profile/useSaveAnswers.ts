/*
 * Saves a question's answers and waits until the profile shows them. The commands go out first,
 * then the profile is read until hasAnswers is satisfied, and the values read there are put into
 * the loan application's data with keepAnswers. Failures are logged under the subject from
 * nameSubject and thrown on, so that the calling page stays where it is.
 */
import { PollingError } from '@/core/polling/PollingError';
import {
  useUpdateProfileUserOnboardingDOBMutation,
  useUpdateProfileUserOnboardingEmailMutation,
  useUpdateProfileUserOnboardingNameMutation,
  useUpdateProfileUserOnboardingSSNMutation,
} from '@/core/profile/profileMutations';
import type { ApplicationAddress, ProfileUser } from '@/core/profile/types';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useAwaitProfile } from '@/domain/onboarding/answers/useUpdateProfile';
import { doStringsMatch } from '@/domain/onboarding/banking/matching';
import { keepAnswers } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { useUpdateProfileUserOpenHomeAddressMutation } from '@/domain/profile/addressCommands';

/**
 * Only the answers given are sent, awaited and kept; an absent one is skipped in all three steps.
 */
export type Answers = {
  name?: { firstName: string; lastName: string };
  email?: string;
  address?: ApplicationAddress;
  /** yyyy-MM-dd */
  dob?: string;
  /** Nine digits. */
  ssn?: string;
};

/** What was asked, as the logs call it. */
export function nameSubject({ name, email, dob, ssn }: Answers) {
  // The order decides: an email stands for the whole contact page, so an address is never named by
  // itself and should come with an email.
  if (name) return 'name';
  if (email) return 'contact info';
  if (dob && ssn) return 'identity';
  // At most one of the two is left here, so { dob } gives "dob" and { ssn } gives "ssn".
  return dob ? 'dob' : 'ssn';
}

/** Thirty seconds. */
const MAX_READS = 60;

/** Gives a function that saves answers in the shopper's profile, and ends once they show there. */
export function useSaveAnswers() {
  const dispatch = useAppDispatch();
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const getUserId = useLazySelector(selectUserId);
  const sendAll = useSendAnswers();
  const awaitProfile = useAwaitProfile();

  return async (answers: Answers) => {
    const subject = nameSubject(answers);
    try {
      await sendAll(answers);
      // Waits for the given answers alone. A tax id of 219456789 counts as saved once the profile
      // shows 6789, the date of birth must match exactly, and for an address it is enough that
      // there is one.
      const profile = await awaitProfile((shown) => hasAnswers(shown, answers), MAX_READS);
      logger.info(`Pay Later Onboarding - Success - Check user profile for ${subject} updated`);
      const { first_name, last_name, email, home_address, dob, last_four_ssn } = profile;
      // Keeps the profile's own spelling rather than what was typed, and of the tax id just the
      // last four digits. Answers that weren't given add no keys, so they can't overwrite what is
      // there with undefined.
      dispatch(
        keepAnswers(
          { posLoanId: getPosLoanId() ?? '' },
          {
            ...(answers.name && { first_name, last_name }),
            ...(answers.email && { email }),
            ...(answers.address && { address: home_address }),
            ...(answers.dob && { dob }),
            ...(answers.ssn && { last_four_ssn }),
          },
        ),
      );
    } catch (error) {
      logger.error(`Pay Later Onboarding - Failure - ${describe(subject, error)}`, {
        userId: getUserId(),
      });
      // useQuestion relies on this: it goes on only if saving didn't throw, and shows the error
      // modal if it was a PollingError.
      throw error;
    }
  };
}

function describe(subject: string, error: unknown) {
  const isName = subject === 'name';
  // Reading too often without finding the answers has its own wording. Any other error, a refused
  // command included, gets one of the two below, which the test compares word for word.
  if (error instanceof PollingError) {
    return `Failed to update profile ${isName ? 'user name' : subject} - max polling reached`;
  }
  return isName
    ? 'Update profile user onboarding name command failed'
    : `Profile polling for ${subject} failed`;
}

/** One after the other, as whatever comes first stays saved when the next one fails. */
function useSendAnswers() {
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();
  const [updateEmail] = useUpdateProfileUserOnboardingEmailMutation();
  const [updateAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateDob] = useUpdateProfileUserOnboardingDOBMutation();
  const [updateSsn] = useUpdateProfileUserOnboardingSSNMutation();
  return async ({ name, email, address, dob, ssn }: Answers) => {
    // unwrap makes a refused command reject; without it the result would resolve and be logged as
    // a success. If the email is refused, the address after it isn't sent, and its command leaves
    // no log line.
    if (name) await logged('Update profile user name', updateName(name).unwrap());
    if (email) await logged('Update email command', updateEmail({ email }).unwrap());
    if (address) await logged('Update home address command', updateAddress(address).unwrap());
    if (dob) await logged('Update dob command', updateDob({ dob }).unwrap());
    if (ssn) await logged('Update ssn command', updateSsn({ ssn }).unwrap());
  };
}

/**
 * Takes a request that is already under way and logs how it ended. A failure is thrown again to
 * stop the commands after it, so it is logged here by command and once more in useSaveAnswers by
 * subject.
 */
async function logged(command: string, sent: Promise<unknown>) {
  try {
    await sent;
    logger.info(`Pay Later Onboarding - Success - ${command}`);
  } catch (error) {
    logger.error(`Pay Later Onboarding - Failure - ${command} failed`, { error });
    throw error;
  }
}

/** The back end may write an address in its own way. */
const hasAnswers = (profile: ProfileUser, { name, email, address, dob, ssn }: Answers) =>
  (!name ||
    (doStringsMatch(profile.first_name, name.firstName) &&
      doStringsMatch(profile.last_name, name.lastName))) &&
  (!email || doStringsMatch(profile.email, email)) &&
  (!address || profile.home_address !== undefined) &&
  (!dob || profile.dob === dob) &&
  (!ssn || profile.last_four_ssn === ssn.slice(-4));
