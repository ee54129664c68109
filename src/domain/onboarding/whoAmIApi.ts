import {
  ONBOARDING_BASE_URL,
  ONBOARDING_WHO_AM_I_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { RootState } from '@/core/store/rootReducer';
import { ONBOARDING_PATHS, type WhoAmI } from './endpoints';

type Argument = { user_id: string };

export const whoAmIApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getOnboardingWhoAmI: build.query<WhoAmI, Argument>({
      query: (params) => ({ url: `/${ONBOARDING_BASE_URL}${ONBOARDING_PATHS.WHO_AM_I}`, params }),
      providesTags: [ONBOARDING_WHO_AM_I_CACHE_TAG],
    }),
  }),
});

export const { useGetOnboardingWhoAmIQuery, useLazyGetOnboardingWhoAmIQuery } = whoAmIApi;

export const getWhoAmISelect = (state: RootState, argument: Argument) =>
  whoAmIApi.endpoints.getOnboardingWhoAmI.select(argument)(state).data;
