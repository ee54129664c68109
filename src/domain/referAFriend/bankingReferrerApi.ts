/*
 * Adds the requests for inviting friends to a checking account to a shared API: the list of
 * invitations, the sending of one, the referrer's code and what greets a friend. The list and the
 * sending are tied together by one cache entry, which is found by user, campaign and contacts.
 * Once an invitation is accepted, that entry is patched in place. The friend's side needs no
 * session, and a helper narrows its failures to the few that can be told.
 */
import { readMember } from '@/core/api/apiErrorPredicates';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { SKIP_AUTH_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import type { ProductType } from '@/core/products/productTypes';
import {
  type InvitationsSearch,
  REFERRAL_PATHS,
  REFERRALS_BASE_URL,
  ReferAFriendApiErrorType,
  type RefereeStartingMetadata,
  type ReferralInvitationsResponse,
  type ReferrerCodeReply,
  type SentInvitation,
} from './endpoints';
import { isAnyPhoneAlreadyInList } from './invitations';

const at = (path: string) => `/${REFERRALS_BASE_URL}${path}`;

/** The pages say themselves what they can't show. */
const extraOptions = { showErrorModal: false };

type ReferrerCodeArgs = { user_id: string; product: ProductType; campaign_id: string };

type LandingArgs = {
  product: ProductType;
  /** As it stands in an address: percent-encoded. */
  referral_code: string;
  campaign_id: string;
};

/**
 * Names bankingReferrerApi before it is declared. That works because the body runs only when
 * called, after the module has loaded.
 */
const readInvitations = (
  list: InvitationsSearch,
  store: ApiStore,
): Promise<ReferralInvitationsResponse> =>
  readNow(
    store,
    bankingReferrerApi.endpoints.getReferAFriendBankingProductReferralInvitations,
    list,
  );

export const bankingReferrerApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getReferAFriendBankingProductReferralInvitations: build.query<
      ReferralInvitationsResponse,
      InvitationsSearch
    >({
      query: (body) => ({ url: at(REFERRAL_PATHS.SEARCH_INVITATIONS), method: 'POST', body }),
      transformResponse: fillIn<ReferralInvitationsResponse>({
        invited: [],
        rewards_from_app_onboarded_users: 0,
      }),
      extraOptions,
      // Each time it sends the customer's contacts.
      providesTags: ASKED_ONCE,
    }),

    /** The list with these contacts then has the friend, without being asked for again. */
    recordReferAFriendInvitation: build.mutation<
      void,
      SentInvitation & Pick<InvitationsSearch, 'contacts'>
    >({
      // The contacts are kept out of what is sent. They are an argument only because the cached
      // list can't be found without them.
      query: ({ contacts, ...body }) => ({
        url: at(REFERRAL_PATHS.INVITATIONS),
        method: 'POST',
        body,
        // Answers from the list whether the invitation has been recorded. One number in common
        // with any row is enough.
        isDone: async (store) => {
          const { user_id, current_active_campaign_id, phone_numbers } = body;
          const list = { user_id, current_active_campaign_id, contacts };
          return isAnyPhoneAlreadyInList(phone_numbers, await readInvitations(list, store));
        },
      }),
      // Whoever is on the list already stays there once, so it can be sent again.
      extraOptions: { ...extraOptions, maxRetries: 2 },
      // Without name and phone_numbers, what remains is exactly the arguments of the search. Cache
      // keys are compared by value, so if the contacts differ from those the list was asked with,
      // no entry matches and nothing is patched.
      async onQueryStarted({ name, phone_numbers, ...list }, { dispatch, queryFulfilled }) {
        // A failure becomes false here, as otherwise this async function would itself reject. The
        // list is then left as it was.
        const isRecorded = await queryFulfilled.then(
          () => true,
          () => false,
        );
        if (!isRecorded) return;
        dispatch(
          bankingReferrerApi.util.updateQueryData(
            'getReferAFriendBankingProductReferralInvitations',
            list,
            (invitations) => {
              // The entry may have the friend already, for instance when an invitation is sent
              // twice; pushing again would show them in two rows. The push is allowed because
              // Immer hands over a draft.
              if (isAnyPhoneAlreadyInList(phone_numbers, invitations)) return;
              invitations.invited.push({ name, phone_numbers, rewards_status: 'INVITED' });
            },
          ),
        );
      },
    }),

    getReferAFriendReferrerCode: build.query<ReferrerCodeReply, ReferrerCodeArgs>({
      query: (params) => ({ url: at(REFERRAL_PATHS.REFERRER_CODE), params }),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),

    getReferAFriendRefereeStartingMetadata: build.query<RefereeStartingMetadata, LandingArgs>({
      // A code "A&B" comes in as "A%26B". Sent through params, its percent sign would be encoded
      // too and give "A%2526B".
      query: ({ referral_code, ...others }) => ({
        // Among the parameters, the code would be encoded once more.
        url: `${at(REFERRAL_PATHS.LANDING)}?referral_code=${referral_code}`,
        params: others,
        headers: { [SKIP_AUTH_HEADER]: 'true' },
      }),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetReferAFriendBankingProductReferralInvitationsQuery,
  useRecordReferAFriendInvitationMutation,
  useGetReferAFriendReferrerCodeQuery,
  useGetReferAFriendRefereeStartingMetadataQuery,
} = bankingReferrerApi;

const { CAMPAIGN_EXPIRED, CAMPAIGN_NOT_FOUND, SERVER_ERROR } = ReferAFriendApiErrorType;

/** What to tell a friend whom nothing greets. A referrer whom nobody knows is no word of theirs. */
export function determineReferAFriendApiErrorType(error: unknown): ReferAFriendApiErrorType {
  // The error can have any shape. One without data, such as a lost connection, ends as
  // SERVER_ERROR, and so does REFERRER_NOT_FOUND.
  const type = readMember(error, 'data', 'type');
  return type === CAMPAIGN_EXPIRED || type === CAMPAIGN_NOT_FOUND ? type : SERVER_ERROR;
}
