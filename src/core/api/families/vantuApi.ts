import type { WithSlice } from '@reduxjs/toolkit';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';
import { joinApiFamily } from '@/core/store/createStore';
import { FIVE_MIN_IN_SECONDS } from '@/core/time/timeConstants';
import { baseQueryWithErrorHandling } from '../baseQuery/baseQueryWithErrorHandling';
import { ASKED_ONCE, CACHE_TAGS } from '../constants/generalConstants';
import { STAND_IN_PATHS } from '../constants/standInPaths';
import { createApi } from '../createApi';

/** The general back end. Products inject their endpoints where they use them. */
export const vantuApi = createApi({
  baseQuery: baseQueryWithErrorHandling(
    standInUrl(STAND_IN_PATHS.ZARROW) ?? config.VANTU_ZARROW_API_URL,
  ),
  keepUnusedDataFor: FIVE_MIN_IN_SECONDS,
  tagTypes: CACHE_TAGS,
  endpoints: (build) => ({
    getVantuApiStatus: build.query<string, void>({
      query: () => ({ url: '/', responseHandler: 'text' }),
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetVantuApiStatusQuery } = vantuApi;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof vantuApi> {}
}

joinApiFamily(vantuApi, { tagTypes: CACHE_TAGS });
