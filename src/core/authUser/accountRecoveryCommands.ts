/*
 * Adds the duplicate check, the recovery code and the account merge to the shared API. A merge
 * starts with one command and is completed by another that takes the code; only that second one is
 * marked as changing the user.
 */
import { vantuApi } from '@/core/api/families/vantuApi';
import { commandsOf } from './commandsOf';

/** For people who apply with the details of an account that exists already. */
export const accountRecoveryCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    // Binds the builder once, so that each endpoint below needs just its command's name.
    const command = commandsOf(build);
    return {
      checkDupeAccount: command('CHECK_DUPE_ACCOUNT'),
      checkDupeAccountV2: command('CHECK_DUPE_ACCOUNT_V2'),
      verifyAccountRecoveryOtp: command('VERIFY_ACCOUNT_RECOVERY_OTP'),
      authenticationCommandStartAccountMerge: command('START_ACCOUNT_MERGE'),
      authenticationCommandVerifyAccountMerge: command('VERIFY_ACCOUNT_MERGE', {
        changesUser: true,
      }),
    };
  },
});

export const {
  useCheckDupeAccountMutation,
  useCheckDupeAccountV2Mutation,
  useVerifyAccountRecoveryOtpMutation,
  useAuthenticationCommandStartAccountMergeMutation,
  useAuthenticationCommandVerifyAccountMergeMutation,
} = accountRecoveryCommands;
