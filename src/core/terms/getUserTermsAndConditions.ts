import { TC_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { RootState } from '@/core/store/rootReducer';
import type { TermsDocument } from './TermsDocument';
import { withVersionNumber } from './withVersionNumber';

type Argument = { userId: string };

const termsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getUserTermsAndConditions: build.query<TermsDocument[], Argument>({
      query: ({ userId }) => `/${TC_BASE_URL}/v2/users/${userId}/documents?all_versions=true`,
      transformResponse: (documents: TermsDocument[]) => documents.map(withVersionNumber),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useGetUserTermsAndConditionsQuery,
  useLazyGetUserTermsAndConditionsQuery,
  usePrefetch: usePrefetchTCs,
} = termsApi;

export const getUserTermsAndConditionsSelect = (state: RootState, argument: Argument) =>
  termsApi.endpoints.getUserTermsAndConditions.select(argument)(state).data;
