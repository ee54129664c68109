import {
  COMMAND,
  CREDIT_INSIGHTS_CACHE_TAG,
  ENROLLMENTS_CACHE_TAG,
  POST,
} from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuApi } from '@/core/api/families/vantuApi';
import { createUuid } from '@/platform/createUuid';
import { urlOfInsights } from './creditScoreApi';
import { ENROLL_CREDIT_INSIGHT, type EnrollCreditInsightsBody } from './endpoints';

/** The customer has the score once the enrollment shows, which takes its time. */
export const { useEnrollCreditInsightsMutation } = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    enrollCreditInsights: build.mutation<void, EnrollCreditInsightsBody>({
      query: (body) => ({
        url: urlOfInsights(`/${COMMAND}`),
        method: POST,
        headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
        body: { ...body, command_name: ENROLL_CREDIT_INSIGHT },
        touches: [ENROLLMENTS_CACHE_TAG, CREDIT_INSIGHTS_CACHE_TAG],
        opens: () => ({ product: 'vantu_credit_insights' }),
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});
