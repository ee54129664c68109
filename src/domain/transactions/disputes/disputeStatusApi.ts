import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type {
  DisputeStatusArgs,
  DisputeStatusReply,
  DisputeTimelineArgs,
  DisputeTimelineReply,
} from './endpoints';

const disputeStatusApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getDisputeStatus: build.query<DisputeStatusReply, DisputeStatusArgs>({
      query: ({ userId, pocketId, transactionId }) => ({
        url: `/${BANKING_BASE_URL}/dispute/status`,
        // The back end spells these with a capital, here and nowhere else.
        params: { user_Id: userId, pocket_Id: pocketId, trn_Id: transactionId || undefined },
      }),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    getDisputeTimeline: build.query<DisputeTimelineReply, DisputeTimelineArgs>({
      query: ({ userId, transactionId }) => ({
        url: `/${BANKING_BASE_URL}/disputes/timeline/${encodeURIComponent(transactionId)}`,
        params: { user_id: userId },
      }),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
  }),
});

export const { useGetDisputeStatusQuery, useGetDisputeTimelineQuery } = disputeStatusApi;
