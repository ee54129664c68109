/*
 * Adds the commands for creating, claiming and changing an account to the shared API, and exports
 * a hook for each. The two that change the user's record say so through `changesUser`.
 */
import { vantuApi } from '@/core/api/families/vantuApi';
import { commandsOf } from './commandsOf';

/**
 * The endpoints join `vantuApi`, so they share its reducer and cache instead of bringing their
 * own.
 */
export const accountCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = commandsOf(build);
    return {
      authenticationCommandCreateUserV2: command('CREATE_USER'),
      authenticationCommandClaimUnauthenticatedUser: command('CLAIM_UNAUTHENTICATED_USER'),
      authenticationCommandSetPasscode: command('SET_PASSCODE', { changesUser: true }),
      authenticationCommandUpdateUsername: command('UPDATE_USERNAME', { changesUser: true }),
      authenticationCommandStartMagicLinkStepUp: command('START_MAGIC_LINK_STEP_UP'),
      authenticationCommandCompleteMagicLinkStepUp: command('COMPLETE_MAGIC_LINK_STEP_UP'),
    };
  },
});

/**
 * RTK Query makes these names from the endpoints' names, so renaming an endpoint renames its hook.
 */
export const {
  useAuthenticationCommandCreateUserV2Mutation,
  useAuthenticationCommandClaimUnauthenticatedUserMutation,
  useAuthenticationCommandSetPasscodeMutation,
  useAuthenticationCommandUpdateUsernameMutation,
  useAuthenticationCommandStartMagicLinkStepUpMutation,
  useAuthenticationCommandCompleteMagicLinkStepUpMutation,
} = accountCommands;
