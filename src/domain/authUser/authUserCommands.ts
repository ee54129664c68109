import type { EndpointBuilder } from '@reduxjs/toolkit/query/react';
import type { ApiBaseQuery } from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  AUTHENTICATION_USER_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  COMMAND,
  POST,
  type VantuTag,
} from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { Tags } from '@/core/store/readAnew';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { createUuid } from '@/platform/createUuid';
import { authUserQueries } from './authUserQueries';
import {
  type ArgumentsOf,
  AUTHENTICATION_BASE_URL,
  type AuthenticationCommandName,
  type AuthenticationUser,
  type ReplyTo,
} from './endpoints';

type Build = EndpointBuilder<ApiBaseQuery, VantuTag, (typeof vantuApi)['reducerPath']>;

type Options<Args> = {
  /** Most callers tell the customer of a failure themselves. */
  showErrorModal?: boolean;
  /** The authentication user is read again afterwards. */
  changesUser?: boolean;
  /** Whether the user shows the change. */
  isDone?: (user: AuthenticationUser, args: Args) => boolean;
  /** The same answer again gets the reply that got lost. */
  spendsProof?: boolean;
};

const USER: Tags = [AUTHENTICATION_USER_CACHE_TAG];

/** None is done twice where its reply got lost and it is sent again. */
const send = <Name extends AuthenticationCommandName>(name: Name, args: ArgumentsOf<Name>) => ({
  url: `/${AUTHENTICATION_BASE_URL}/${COMMAND}`,
  method: POST,
  headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
  body: { command_name: name, ...args },
});

const readUser = (store: ApiStore) =>
  readNow(store, authUserQueries.endpoints.getAuthenticationUser, {
    userId: selectUserId(store.getState()),
  });

/** Makes endpoints that send one command each. */
const commandsOf =
  (build: Build) =>
  <Name extends AuthenticationCommandName>(
    name: Name,
    { showErrorModal = false, changesUser, isDone, spendsProof }: Options<ArgumentsOf<Name>> = {},
  ) =>
    build.mutation<ReplyTo<Name>, ArgumentsOf<Name>>({
      query: (args) => ({
        ...send(name, args),
        touches: changesUser || isDone ? USER : [],
        // After a yes, no page shows the user whom a sign-up has parted from an e-mail or a number.
        isDone: isDone && (async (store, hasYes) => hasYes || isDone(await readUser(store), args)),
        spendsProof,
      }),
      extraOptions: { showErrorModal },
    });

type ContactUpdate = ArgumentsOf<'UPDATE_EMAIL' | 'UPDATE_PHONE_NUMBER'> & {
  /** The new one. It isn't sent, as the token tells it, but shows whether the change is made. */
  contact?: string;
};

/** Ends once the user has the new e-mail or phone number, which takes a moment. */
const contactUpdate = (
  build: Build,
  name: 'UPDATE_EMAIL' | 'UPDATE_PHONE_NUMBER',
  verifiedOf: (user: AuthenticationUser) => string | false | undefined,
) =>
  build.mutation<void, ContactUpdate>({
    query: ({ contact, ...args }) => ({
      ...send(name, args),
      touches: USER,
      mustShow: true,
      spendsProof: true,
      isDone: async (store, hasYes) =>
        contact === undefined
          ? hasYes
          : // An e-mail may come back in small letters.
            (verifiedOf(await readUser(store)) || '').toLowerCase() === contact.toLowerCase(),
    }),
    extraOptions: { showErrorModal: false },
  });

export const authUserCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = commandsOf(build);
    return {
      authenticationCommandCreateUserV2: command('CREATE_USER'),
      authenticationCommandClaimUnauthenticatedUser: command('CLAIM_UNAUTHENTICATED_USER', {
        spendsProof: true,
      }),
      authenticationCommandSetPasscode: command('SET_PASSCODE', { changesUser: true }),
      authenticationCommandUpdateUsername: build.mutation<void, ArgumentsOf<'UPDATE_USERNAME'>>({
        query: (args) => ({
          ...send('UPDATE_USERNAME', args),
          // The checking account's record tells it.
          touches: [BANKING_USER_CACHE_TAG],
          isDone: async (store, hasYes) => {
            const { getBankingUsersUserId } = bankingUsersApi.endpoints;
            const userId = selectUserId(store.getState());
            const { username } = await readNow(store, getBankingUsersUserId, { userId });
            // After a yes, it may come back in small letters.
            return hasYes
              ? username?.toLowerCase() === args.username.toLowerCase()
              : username === args.username;
          },
        }),
        extraOptions: { showErrorModal: false },
      }),
      authenticationCommandStartMagicLinkStepUp: command('START_MAGIC_LINK_STEP_UP'),
      authenticationCommandCompleteMagicLinkStepUp: command('COMPLETE_MAGIC_LINK_STEP_UP', {
        spendsProof: true,
      }),

      // A new e-mail or phone number takes three commands: one has a code sent to it, one turns that
      // code into a proof of ownership, and one takes the proof and makes the change.
      authenticationCommandStartEmailOwnership: command('START_EMAIL_OWNERSHIP', {
        showErrorModal: true,
      }),
      authenticationCommandVerifyEmailOwnership: command('VERIFY_EMAIL_OWNERSHIP', {
        spendsProof: true,
      }),
      authenticationCommandUpdateEmail: contactUpdate(
        build,
        'UPDATE_EMAIL',
        (user) => user.has_verified_email && user.email,
      ),
      authenticationCommandDisassociateEmail: command('DISASSOCIATE_EMAIL', {
        isDone: ({ email }) => !email,
      }),

      authenticationCommandStartPhoneNumberOwnership: command('START_PHONE_NUMBER_OWNERSHIP', {
        showErrorModal: true,
      }),
      authenticationCommandVerifyPhoneNumberOwnership: command('VERIFY_PHONE_NUMBER_OWNERSHIP', {
        spendsProof: true,
      }),
      authenticationCommandUpdatePhoneNumber: contactUpdate(
        build,
        'UPDATE_PHONE_NUMBER',
        (user) => user.has_verified_phone_number && user.phone_number,
      ),
      authenticationCommandDisassociatePhoneNumber: command('DISASSOCIATE_PHONE_NUMBER', {
        isDone: ({ phone_number }) => !phone_number,
      }),

      // The service names one step after the other until the customer may choose a new passcode.
      authenticationCommandStartPasscodeReset: command('START_PASSCODE_RESET'),
      authenticationCommandSubmitPasscodeResetStepUp: command('SUBMIT_PASSCODE_RESET_STEP_UP', {
        spendsProof: true,
      }),
      authenticationCommandResetPasscode: command('RESET_PASSCODE', {
        changesUser: true,
        spendsProof: true,
      }),

      // For people who apply with the details of an account that exists already.
      checkDupeAccount: command('CHECK_DUPE_ACCOUNT'),
      checkDupeAccountV2: command('CHECK_DUPE_ACCOUNT_V2'),
      verifyAccountRecoveryOtp: command('VERIFY_ACCOUNT_RECOVERY_OTP', { spendsProof: true }),
      authenticationCommandStartAccountMerge: command('START_ACCOUNT_MERGE'),
      authenticationCommandVerifyAccountMerge: command('VERIFY_ACCOUNT_MERGE', {
        changesUser: true,
        spendsProof: true,
      }),

      // For people who come from a partner.
      submitPartnerLeadOAuthCode: command('SUBMIT_PARTNER_LEAD_OAUTH_CODE', { spendsProof: true }),
      authenticationWebhookOauthAccept: command('OAUTH_ACCEPT', { showErrorModal: true }),
    };
  },
});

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
