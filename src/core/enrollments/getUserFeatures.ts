import {
  HALDEN_ENROLLMENTS_CACHE_TAG,
  USER_FEATURES_BASE_URL,
  USER_FEATURES_BASE_VERSION,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';

/** How the customer came to each product. */
export type UserFeatures = { cash?: { utm_content?: string } };

const userFeaturesApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getUserFeatures: build.query<UserFeatures, { user_id: string }>({
      query: ({ user_id }) =>
        `/${USER_FEATURES_BASE_URL}/${USER_FEATURES_BASE_VERSION}/users/${encodeURIComponent(user_id)}`,
      extraOptions: { showErrorModal: false },
      providesTags: [HALDEN_ENROLLMENTS_CACHE_TAG],
    }),
  }),
});

export const { useGetUserFeaturesQuery } = userFeaturesApi;
