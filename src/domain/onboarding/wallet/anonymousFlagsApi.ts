import { ASKED_ONCE, ONBOARDING_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { RootState } from '@/core/store/rootReducer';
import { ANONYMOUS_FLAGS_PATH, type AnonymousFeatureFlags } from './endpoints';

/** Flags of the back end that can be read before anybody is signed in. */
const anonymousFlagsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getAnonymousFeatureFlags: build.query<AnonymousFeatureFlags, void>({
      query: () => `/${ONBOARDING_BASE_URL}${ANONYMOUS_FLAGS_PATH}`,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetAnonymousFeatureFlagsQuery } = anonymousFlagsApi;

export const getAnonymousFeatureFlagsSelect = (state: RootState) =>
  anonymousFlagsApi.endpoints.getAnonymousFeatureFlags.select()(state).data;
