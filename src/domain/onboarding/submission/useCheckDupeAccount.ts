import type { Logger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { useCheckDupeAccountMutation } from '@/domain/authUser/authUserCommands';
import {
  FailedToCheckDupeAccountError,
  NoAccountRecoveryEmailError,
  UnableToCheckDupeAccountError,
} from '../onboardingErrors';

/** Gives a function that asks whether an applicant has an account already. */
export function useCheckDupeAccount(logger: Pick<Logger, 'info' | 'error'>) {
  const [check] = useCheckDupeAccountMutation();

  return async (application?: OnboardingApplication) => {
    const details = detailsOf(application, logger);
    logger.info('Attempting to check duplicated account.');
    const reply = await check(details)
      .unwrap()
      .catch(() => {
        logger.error('Failed to validate dupe account.');
        throw new FailedToCheckDupeAccountError('Failed to validate dupe account');
      });
    logger.info('Successfully checked duplicated account.');
    const { account_recovery_required, email } = reply;
    if (!account_recovery_required) return { account_recovery_required, email };
    if (!email) {
      const message = 'Account recovery required but no email in response object';
      logger.error(message);
      throw new NoAccountRecoveryEmailError(message);
    }
    logger.info('Duplicate account found.');
    return { account_recovery_required, email };
  };
}

/** What an account is looked up by; one that lacks any of it can't be looked up. */
function detailsOf(application: OnboardingApplication | undefined, logger: Pick<Logger, 'info'>) {
  const application_id = application?.application_id;
  const { first_name, last_name, dob, ssn, phone_number, address, email } =
    application?.people[0] ?? {};
  if (application_id && first_name && last_name && dob && ssn && phone_number && address && email) {
    return { ...address, application_id, first_name, last_name, dob, ssn, phone_number, email };
  }
  const missing = Object.entries({
    'Application Id': application_id,
    'First Name': first_name,
    'Last Name': last_name,
    DOB: dob,
    SSN: ssn,
    'Phone Number': phone_number,
    'Home Address': address,
    Email: email,
  }).flatMap(([label, value]) => (value ? [] : label));
  logger.info(
    `Unable to check dupe account, application missing the following information: ${missing.join()}`,
  );
  throw new UnableToCheckDupeAccountError('Missing required information for account recovery');
}
