import type { ApiRequest } from '@/core/api/baseQuery/commands';
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuApi } from '@/core/api/families/vantuApi';
import { CUSTOMER_SERVICE } from '@/domain/disputes/endpoints';
import { createUuid } from '@/platform/createUuid';
import { CHAT_TRANSCRIPT_RESULTS_PER_PAGE } from './constants';
import {
  PAY_LATER_CHAT_PATHS,
  type PayLaterTranscriptPage,
  type SupportActionReply,
  type SupportActionRequest,
  type UploadRequest,
} from './endpoints';

type TranscriptArgs = {
  interactionId: string;
  userId: string;
  limit?: number;
  paginationToken?: string;
};

const urlOf = (path: string, interactionId = '') =>
  `/${CUSTOMER_SERVICE}${path.replace(':interactionId', encodeURIComponent(interactionId))}`;

/** The chat's screens say themselves what went wrong. */
const quiet = { extraOptions: { showErrorModal: false } } as const;

/** The chat about purchases that are paid later. */
export const payLaterChatApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    /** Its key lets each be asked for again without being done twice. */
    const command = <Reply, Args>(query: (args: Args) => ApiRequest) =>
      build.mutation<Reply, Args>({
        query: (args) => ({
          method: 'POST',
          headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
          ...query(args),
        }),
        ...quiet,
      });
    return {
      supportChatTranscript: build.query<PayLaterTranscriptPage, TranscriptArgs>({
        query: ({ interactionId, userId, limit, paginationToken }) => ({
          url: urlOf(PAY_LATER_CHAT_PATHS.MESSAGES, interactionId),
          params: {
            user_id: userId,
            limit: limit ?? CHAT_TRANSCRIPT_RESULTS_PER_PAGE,
            pagination_token: paginationToken,
          },
        }),
        ...quiet,
        providesTags: ASKED_ONCE,
      }),
      sendChatMessage: command<void, { interaction_id: string; content: string; key?: string }>(
        ({ interaction_id, content, key = createUuid() }) => ({
          url: urlOf(PAY_LATER_CHAT_PATHS.MESSAGES, interaction_id),
          headers: { [IDEMPOTENCY_KEY_HEADER]: key },
          body: { content },
        }),
      ),
      generateChatUrl: command<
        { widget_url?: string },
        { user_id: string; interaction_id: string }
      >(({ interaction_id, ...body }) => ({
        url: urlOf(PAY_LATER_CHAT_PATHS.CHAT_URL, interaction_id),
        body,
      })),
      escalateToAgent: command<void, { interaction_id: string; action_id: string }>(
        ({ interaction_id, ...body }) => ({
          url: urlOf(PAY_LATER_CHAT_PATHS.ESCALATION, interaction_id),
          body,
        }),
      ),
      performSupportAction: command<SupportActionReply, SupportActionRequest>((body) => ({
        url: urlOf(PAY_LATER_CHAT_PATHS.SUPPORT_ACTIONS),
        body,
      })),
      initiateFileUpload: command<{ upload_url: string }, UploadRequest>(
        ({ interaction_id, ...body }) => ({
          url: urlOf(PAY_LATER_CHAT_PATHS.UPLOADS, interaction_id),
          body,
        }),
      ),
    };
  },
});
