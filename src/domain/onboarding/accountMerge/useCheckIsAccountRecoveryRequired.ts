import { baseLogger } from '@/core/logger/baseLogger';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { selectAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';
import { useCheckDupeAccountV2Mutation } from '@/domain/authUser/authUserCommands';
import type { AccountRecoveryDetails, DupeAccountCheck } from '@/domain/authUser/endpoints';
import {
  FailedToCheckDupeAccountError,
  UnableToCheckDupeAccountV2Error,
} from '../onboardingErrors';

const logger = baseLogger.extend('AccountRecovery');

/** Asks whether the details of the application are those of another account. */
export function useCheckIsAccountRecoveryRequired() {
  const getApplication = useLazySelector(selectApplication);
  const getEntryPoint = useLazySelector(selectAccountRecoveryMergeEntryPoint);
  const [checkDupeAccount] = useCheckDupeAccountV2();

  return async (): Promise<boolean> => {
    const application = getApplication();
    const { first_name, last_name, dob, ssn, phone_number, email, address } =
      application?.people[0] ?? {};
    const reply = await checkDupeAccount({
      ...address,
      application_id: application?.application_id,
      first_name,
      last_name,
      dob,
      ssn,
      phone_number,
      email,
      account_recovery_details: {
        origin: getEntryPoint() === 'onboarding' ? 'ONBOARDING' : 'CROSS_SELL',
        verification_method: 'EMAIL',
      },
    });
    return reply.account_recovery_required;
  };
}

type DupeAccountDetails = DupeAccountCheck & {
  account_recovery_details?: AccountRecoveryDetails;
};

/** Asks whether an applicant has an account already. */
function useCheckDupeAccountV2() {
  const [check, { isLoading }] = useCheckDupeAccountV2Mutation();

  const checkDupeAccount = async (details?: Partial<DupeAccountDetails>) => {
    if (!isComplete(details)) {
      throw new UnableToCheckDupeAccountV2Error(
        'Missing required information for account recovery',
        missingDetails(details),
      );
    }
    try {
      return await check(details).unwrap();
    } catch {
      logger.error('Failed to validate dupe account.');
      throw new FailedToCheckDupeAccountError('Failed to validate dupe account');
    }
  };
  return [checkDupeAccount, { isLoading }] as const;
}

const isComplete = (details?: Partial<DupeAccountDetails>): details is DupeAccountDetails =>
  missingDetails(details).length === 0;

const ITEMS = [
  ['application_id', 'Application Id'],
  ['first_name', 'First Name'],
  ['last_name', 'Last Name'],
  ['dob', 'DOB'],
  ['ssn', 'SSN'],
  ['phone_number', 'Phone Number'],
  ['email', 'Email'],
] as const;

const HOME_ADDRESS = ['address1', 'city', 'state', 'postal_code', 'country_code'] as const;

/** What an account can't be looked up without, by the names that logs know. */
export function missingDetails(details: Partial<DupeAccountCheck> = {}): string[] {
  const missing: string[] = ITEMS.filter(([field]) => !details[field]).map(([, label]) => label);
  if (HOME_ADDRESS.some((field) => !details[field])) missing.push('Home Address');
  return missing;
}
