import {
  ONBOARDING_BASE_URL,
  ONBOARDING_CONSENT_CACHE_TAG,
  POST,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { RootState } from '@/core/store/rootReducer';
import { CONSENT_PATHS, type Consent, type ConsentArgument } from './endpoints';

const injectedOnboardingApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getConsentStatus: build.query<Consent, ConsentArgument>({
      // The id comes from a link, which anybody can write.
      query: ({ consent_id }) =>
        `/${ONBOARDING_BASE_URL}${CONSENT_PATHS.CONSENT}/${encodeURIComponent(consent_id)}${CONSENT_PATHS.STATUS}`,
      extraOptions: { showErrorModal: false },
      providesTags: [ONBOARDING_CONSENT_CACHE_TAG],
    }),
    grantConsent: build.mutation<void, ConsentArgument>({
      query: (body) => ({
        url: `/${ONBOARDING_BASE_URL}${CONSENT_PATHS.GRANT}`,
        method: POST,
        body,
      }),
      invalidatesTags: [ONBOARDING_CONSENT_CACHE_TAG],
    }),
  }),
});

export const { useGetConsentStatusQuery, useGrantConsentMutation } = injectedOnboardingApi;

export const getConsentStatusSelect = (state: RootState, argument: ConsentArgument) =>
  injectedOnboardingApi.endpoints.getConsentStatus.select(argument)(state).data;
