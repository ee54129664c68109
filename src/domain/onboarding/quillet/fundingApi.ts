import { ASKED_ONCE, BANKING_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { type AccountFunding, FUNDING_STATUS_PATH } from './endpoints';

export const { useGetAccountFundingStatusQuery } = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getAccountFundingStatus: build.query<AccountFunding, { user_id: string }>({
      query: ({ user_id }) =>
        `/${BANKING_BASE_URL}${FUNDING_STATUS_PATH}/${encodeURIComponent(user_id)}`,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});
