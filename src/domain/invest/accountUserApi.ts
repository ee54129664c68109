import { INVEST_HALDEN_BASE_URL } from '@/core/api/constants/haldenConstants';
import { INVEST_PROFILE_ACCOUNT_CACHE_TAG } from '@/core/api/constants/haldenInvestTags';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { RootState } from '@/core/store/rootReducer';
import { createUuid } from '@/platform/uuid/createUuid';
import { INVEST_ACCOUNT_USER_PATH, type InvestAccountUser } from './endpoints';

const url = `/${INVEST_HALDEN_BASE_URL}${INVEST_ACCOUNT_USER_PATH}`;

/** What the brokerage keeps of the customer. */
const accountUserApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getAccountUser: build.query<InvestAccountUser, void>({
      query: () => url,
      providesTags: [INVEST_PROFILE_ACCOUNT_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    updateProfileUser: build.mutation<InvestAccountUser, Partial<InvestAccountUser>>({
      query: (body) => ({
        url,
        method: 'PATCH',
        body,
        headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
      }),
      extraOptions: { showErrorModal: true, errorModalProduct: 'Invest' },
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const reply = await queryFulfilled.catch(() => undefined);
        if (!reply) return;
        dispatch(
          accountUserApi.util.updateQueryData('getAccountUser', undefined, (user) => {
            Object.assign(user, reply.data);
          }),
        );
      },
    }),
  }),
});

export const { useGetAccountUserQuery, useUpdateProfileUserMutation } = accountUserApi;

const selectReply = accountUserApi.endpoints.getAccountUser.select();

/** The cached record; it never asks for one. */
export const selectInvestUser = (state: RootState): InvestAccountUser | undefined =>
  selectReply(state).data;
