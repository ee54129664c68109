/*
 * Defines the authentication service's commands as mutations of the shared API. They all go to one
 * address and differ in the `command_name` of the body, so `commandsOf` can make each from a name
 * and two options. A component calls a hook, the mutation posts the command, and a success may
 * mark the cached authentication user as out of date, which makes queries in use read it again.
 * Some commands build on others: a start command comes first, and what its verification gives is
 * handed to the one that makes the change.
 */
import type { EndpointBuilder } from '@reduxjs/toolkit/query/react';
import type { ApiBaseQuery } from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  type CACHE_TAGS,
  COMMAND,
  POST,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import {
  type ArgumentsOf,
  AUTHENTICATION_BASE_URL,
  type AuthenticationCommandName,
  type ReplyTo,
} from './endpoints';

/**
 * Spells out the builder's type for `commandsOf`, which stands outside `injectEndpoints` and so
 * can't have it inferred. The tag union lets the compiler reject a tag that the API doesn't know.
 */
type Build = EndpointBuilder<
  ApiBaseQuery,
  (typeof CACHE_TAGS)[number],
  (typeof vantuApi)['reducerPath']
>;

/**
 * Both count as false when left out, so a plain `command(name)` shows no modal and leaves the
 * cached user as it is.
 */
type Options = {
  /** Most callers tell the customer of a failure themselves. */
  showErrorModal?: boolean;
  /** The authentication user is read again after a success. */
  changesUser?: boolean;
};

/** Makes endpoints that send one command each. */
const commandsOf =
  (build: Build) =>
  <Name extends AuthenticationCommandName>(
    name: Name,
    { showErrorModal = false, changesUser = false }: Options = {},
  ) =>
    build.mutation<ReplyTo<Name>, ArgumentsOf<Name>>({
      // For 'UPDATE_EMAIL' with `{ ownership_token: 'right' }` the body is `{ command_name:
      // 'UPDATE_EMAIL', ownership_token: 'right' }`. The arguments lie flat beside the name, and
      // since they are spread last, one called `command_name` would replace it. A command without
      // arguments sends the name alone, as spreading undefined adds nothing.
      query: (args) => ({
        url: `/${AUTHENTICATION_BASE_URL}/${COMMAND}`,
        method: POST,
        body: { command_name: name, ...args },
      }),
      extraOptions: { showErrorModal },
      // RTK Query calls this after failures too, hence the look at `error`: a refused change left
      // the record as it was, and reading it again would be a wasted request. An empty list
      // invalidates nothing.
      invalidatesTags: (_reply, error) =>
        changesUser && !error ? [AUTHENTICATION_USER_CACHE_TAG] : [],
    });

/**
 * With `overrideExisting` off, an endpoint name that the API already has keeps its first
 * definition, so names have to be unique across everything injected into `vantuApi`.
 */
export const authUserCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    // `Name` is inferred anew at each call, which gives every endpoint the argument and reply
    // types of its own command.
    const command = commandsOf(build);
    return {
      authenticationCommandCreateUserV2: command('CREATE_USER'),
      authenticationCommandClaimUnauthenticatedUser: command('CLAIM_UNAUTHENTICATED_USER'),
      authenticationCommandSetPasscode: command('SET_PASSCODE', { changesUser: true }),
      authenticationCommandUpdateUsername: command('UPDATE_USERNAME', { changesUser: true }),
      authenticationCommandStartMagicLinkStepUp: command('START_MAGIC_LINK_STEP_UP'),
      authenticationCommandCompleteMagicLinkStepUp: command('COMPLETE_MAGIC_LINK_STEP_UP'),

      // A new e-mail or phone number takes three commands: one has a code sent to it, one turns that
      // code into a proof of ownership, and one takes the proof and makes the change.
      authenticationCommandStartEmailOwnership: command('START_EMAIL_OWNERSHIP', {
        showErrorModal: true,
      }),
      authenticationCommandVerifyEmailOwnership: command('VERIFY_EMAIL_OWNERSHIP'),
      authenticationCommandUpdateEmail: command('UPDATE_EMAIL', { changesUser: true }),
      authenticationCommandDisassociateEmail: command('DISASSOCIATE_EMAIL', { changesUser: true }),

      authenticationCommandStartPhoneNumberOwnership: command('START_PHONE_NUMBER_OWNERSHIP', {
        showErrorModal: true,
      }),
      authenticationCommandVerifyPhoneNumberOwnership: command('VERIFY_PHONE_NUMBER_OWNERSHIP'),
      authenticationCommandUpdatePhoneNumber: command('UPDATE_PHONE_NUMBER', { changesUser: true }),
      authenticationCommandDisassociatePhoneNumber: command('DISASSOCIATE_PHONE_NUMBER', {
        changesUser: true,
      }),

      // The service names one step after the other until the customer may choose a new passcode.
      authenticationCommandStartPasscodeReset: command('START_PASSCODE_RESET'),
      authenticationCommandSubmitPasscodeResetStepUp: command('SUBMIT_PASSCODE_RESET_STEP_UP'),
      authenticationCommandResetPasscode: command('RESET_PASSCODE', { changesUser: true }),

      // For people who apply with the details of an account that exists already.
      checkDupeAccount: command('CHECK_DUPE_ACCOUNT'),
      checkDupeAccountV2: command('CHECK_DUPE_ACCOUNT_V2'),
      verifyAccountRecoveryOtp: command('VERIFY_ACCOUNT_RECOVERY_OTP'),
      authenticationCommandStartAccountMerge: command('START_ACCOUNT_MERGE'),
      authenticationCommandVerifyAccountMerge: command('VERIFY_ACCOUNT_MERGE', {
        changesUser: true,
      }),

      // For people who come from a partner.
      submitPartnerLeadOAuthCode: command('SUBMIT_PARTNER_LEAD_OAUTH_CODE'),
      authenticationWebhookOauthAccept: command('OAUTH_ACCEPT', { showErrorModal: true }),
    };
  },
});

/**
 * RTK Query derives each hook's name from its endpoint: `checkDupeAccount` becomes
 * `useCheckDupeAccountMutation`. A new command therefore needs an entry above and its hook here.
 */
export const {
  useAuthenticationCommandCreateUserV2Mutation,
  useAuthenticationCommandClaimUnauthenticatedUserMutation,
  useAuthenticationCommandSetPasscodeMutation,
  useAuthenticationCommandUpdateUsernameMutation,
  useAuthenticationCommandStartMagicLinkStepUpMutation,
  useAuthenticationCommandCompleteMagicLinkStepUpMutation,
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
  useAuthenticationCommandUpdateEmailMutation,
  useAuthenticationCommandDisassociateEmailMutation,
  useAuthenticationCommandStartPhoneNumberOwnershipMutation,
  useAuthenticationCommandVerifyPhoneNumberOwnershipMutation,
  useAuthenticationCommandUpdatePhoneNumberMutation,
  useAuthenticationCommandDisassociatePhoneNumberMutation,
  useAuthenticationCommandStartPasscodeResetMutation,
  useAuthenticationCommandSubmitPasscodeResetStepUpMutation,
  useAuthenticationCommandResetPasscodeMutation,
  useCheckDupeAccountMutation,
  useCheckDupeAccountV2Mutation,
  useVerifyAccountRecoveryOtpMutation,
  useAuthenticationCommandStartAccountMergeMutation,
  useAuthenticationCommandVerifyAccountMergeMutation,
  useSubmitPartnerLeadOAuthCodeMutation,
  useAuthenticationWebhookOauthAcceptMutation,
} = authUserCommands;
