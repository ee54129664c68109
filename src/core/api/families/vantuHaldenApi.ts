import type { WithSlice } from '@reduxjs/toolkit';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';
import { joinApiFamily } from '@/core/store/createStore';
import { FIVE_MIN_IN_SECONDS } from '@/core/time/timeConstants';
import { baseQueryWithErrorHandling } from '../baseQuery/baseQueryWithErrorHandling';
import {
  ASKED_ONCE,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
} from '../constants/generalConstants';
import { CACHE_TAGS } from '../constants/haldenConstants';
import { STAND_IN_PATHS } from '../constants/standInPaths';
import { createApi } from '../createApi';

const tagTypes = [
  ...CACHE_TAGS,
  // Of the general back end, for what also shows balances or the customer's address.
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
] as const;

/** The Halden services. Products inject their endpoints where they use them. */
export const vantuHaldenApi = createApi({
  reducerPath: 'vantuHaldenApi',
  baseQuery: baseQueryWithErrorHandling(
    standInUrl(STAND_IN_PATHS.HALDEN) ?? config.VANTU_HALDEN_API_URL,
  ),
  keepUnusedDataFor: FIVE_MIN_IN_SECONDS,
  tagTypes,
  endpoints: (build) => ({
    getVantuApiStatus: build.query<string, void>({
      query: () => ({ url: '/', responseHandler: 'text' }),
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetVantuApiStatusQuery } = vantuHaldenApi;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof vantuHaldenApi> {}
}

joinApiFamily(vantuHaldenApi, { tagTypes });
