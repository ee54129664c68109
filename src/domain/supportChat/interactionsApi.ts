import { readMember } from '@/core/api/apiErrorPredicates';
import { readNow } from '@/core/api/baseQuery/commands';
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER, SKIP_AUTH_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { createUuid } from '@/platform/createUuid';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { isWeb } from '@/platform/os';
import {
  type ChatParticipant,
  type CreateInteractionRequest,
  INTERACTIONS_URL,
  type Interaction,
  type InteractionRequest,
  type UpdateInteractionRequest,
} from './endpoints';

type LatestInteractionArgs = { userId: string; limit?: number; from?: string };

const TWO_DAYS_MS = 2 * 24 * 60 * 60 * 1000;
/** The chat's screens say themselves what went wrong. */
const quiet = { extraOptions: { showErrorModal: false } } as const;

const queries = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** The customer's last chat, if there was one lately. */
    getLatestInteraction: build.query<{ data: Interaction[] }, LatestInteractionArgs>({
      async queryFn({ userId, limit = 1, from }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: `/${INTERACTIONS_URL}/latest`,
          params: {
            user_id: userId,
            limit,
            from: from ?? new Date(Date.now() - TWO_DAYS_MS).toISOString(),
          },
        });
        if (!error) return { data: { data: [data as Interaction] } };
        const isNone =
          error.status === 404 && readMember(error.data, 'message') === 'INTERACTION_NOT_FOUND';
        return isNone ? { data: { data: [] } } : { error };
      },
      ...quiet,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const interactionsApi = queries.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Asked again under its key, the back end gives the same chat. */
    createInteraction: build.mutation<ChatParticipant, InteractionRequest>({
      async queryFn(request, _api, _options, baseQuery) {
        const body: CreateInteractionRequest = {
          ...request,
          token_type: 'PARTICIPANT_TOKEN',
          client_type: isWeb() ? 'RN_WEB' : 'RN_MOBILE',
          device_id: await getDeviceId(),
          app_version: getAppVersionNumber(),
        };
        const { data, error } = await baseQuery({
          url: `/${INTERACTIONS_URL}`,
          method: 'POST',
          headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
          body,
        });
        if (error) return { error };
        const participant = data as ChatParticipant;
        // Whether a chat is still held is told by its id.
        return { data: { ...participant, contact_id: participant.contact_id ?? '' } };
      },
      ...quiet,
    }),
    updateInteraction: build.mutation<
      void,
      /** The token is for a customer who has just left, and whose session is gone. */
      UpdateInteractionRequest & { accessToken?: string }
    >({
      query: ({ interaction_id, accessToken, ...body }) => ({
        url: `/${INTERACTIONS_URL}/${encodeURIComponent(interaction_id)}`,
        method: 'PUT',
        headers: accessToken
          ? { [SKIP_AUTH_HEADER]: 'true', authorization: `Bearer ${accessToken}` }
          : undefined,
        body,
        async isDone(store) {
          const userId = selectUserId(store.getState()) ?? '';
          const { data } = await readNow(store, queries.endpoints.getLatestInteraction, { userId });
          return data[0]?.state === body.state;
        },
      }),
      ...quiet,
    }),
  }),
});

/** Has the back end know that a chat is over, where nobody else tells it. */
export const noteEnd = (
  { contact_id: interaction_id, partner_interaction_id }: ChatParticipant,
  accessToken?: string,
) =>
  vantuStore.store
    .dispatch(
      interactionsApi.endpoints.updateInteraction.initiate({
        interaction_id,
        partner_interaction_id,
        state: 'DISCONNECTED',
        accessToken,
      }),
    )
    .unwrap();

export const {
  useGetLatestInteractionQuery,
  useCreateInteractionMutation,
  useUpdateInteractionMutation,
} = interactionsApi;
