import { MILESTONES_BASE_URL } from '@/core/api/constants/haldenConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { MILESTONES_PATHS, type PollAnswer, type PollVotes } from '@/core/milestones/endpoints';
import { createUuid } from '@/platform/createUuid';

const pollApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    answerPoll: build.mutation<PollVotes, PollAnswer>({
      query: (body) => ({
        url: `/${MILESTONES_BASE_URL}${MILESTONES_PATHS.POLL_RESPONSE}`,
        method: 'PUT',
        body,
        // Asked again where the reply got lost, since only that tells how others voted.
        headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
      }),
    }),
  }),
});

export const { useAnswerPollMutation } = pollApi;
