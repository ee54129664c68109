/*
 * Saves the tax id, if one is given, and then the date of birth, and polls the application until
 * it shows both. The updates run one after the other, and a failure of either is logged and passed
 * on, so no later step runs. Failures of the poll are logged by kind and rethrown too.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { logFailure } from '@/core/logger/logFailure';
import { PollingError } from '@/core/polling/PollingError';
import { useUpdatePersonDobMutation, useUpdatePersonSsnMutation } from '../onboardingCommandsApi';
import { failedToSaveTaxId, TaxIdRefusedError } from '../onboardingErrors';
import { useAwaitApplication } from './useAwaitApplication';

const logger = baseLogger.extend('Onboarding');

type Identity = {
  application_id: string;
  person_id: string;
  /** YYYY-MM-DD */
  dateOfBirth: string;
  /** Nine digits. */
  ssnOrItin?: string;
};

/** Gives a function that saves who the applicant is and ends once the application says so. */
export function useUpdatePersonIdentity() {
  const [updateSsn] = useUpdatePersonSsnMutation();
  const [updateDob] = useUpdatePersonDobMutation();
  const awaitApplication = useAwaitApplication();

  return async ({ dateOfBirth, ssnOrItin, ...applicant }: Identity) => {
    if (ssnOrItin) {
      // The order of the catches matters: failedToSaveTaxId gets the raw error, and what it throws
      // reaches logTaxIdFailure, which tells a refusal from other failures.
      await updateSsn({ ...applicant, ssn: ssnOrItin })
        .unwrap()
        .catch(failedToSaveTaxId)
        .catch(logTaxIdFailure);
    }
    await updateDob({ ...applicant, dob: dateOfBirth })
      .unwrap()
      .catch(logFailure(logger, 'Update dob command failed'));
    // The tax id is compared in full. That works while the application is undecided, as
    // toApplication cuts '123456789' to '6789' after a decision.
    return awaitApplication(
      applicant.application_id,
      ({ people: [person] }) =>
        person?.dob === dateOfBirth && (!ssnOrItin || person.ssn === ssnOrItin),
    ).catch((error: unknown) => {
      if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION') {
        logger.error('DOB/SSN failed to update in user application');
      } else if (error instanceof PollingError) {
        logger.error('application polling failed', { error });
      }
      // Logging doesn't settle the matter: the caller still has to learn that the answer wasn't
      // seen.
      throw error;
    });
  };
}

function logTaxIdFailure(error: unknown): never {
  const reason = error instanceof TaxIdRefusedError ? ' with validation' : '';
  return logFailure(logger, `Update ssn command failed${reason}`)(error);
}
