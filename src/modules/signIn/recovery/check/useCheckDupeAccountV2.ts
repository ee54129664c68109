import { useCheckDupeAccountV2Mutation } from '@/core/authUser/accountRecoveryCommands';
import type {
  AccountRecoveryDetails,
  DupeAccountCheck,
} from '@/core/authUser/accountRecoveryTypes';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  FailedToCheckDupeAccountError,
  UnableToCheckDupeAccountV2Error,
} from './dupeAccountErrors';
import { missingDetails } from './missingDetails';

export type DupeAccountDetails = DupeAccountCheck & {
  account_recovery_details?: AccountRecoveryDetails;
};

const logger = baseLogger.extend('AccountRecovery');

const isComplete = (details?: Partial<DupeAccountDetails>): details is DupeAccountDetails =>
  missingDetails(details).length === 0;

/** Asks whether an applicant has an account already. */
export function useCheckDupeAccountV2() {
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
