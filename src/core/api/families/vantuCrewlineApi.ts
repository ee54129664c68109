import type { WithSlice } from '@reduxjs/toolkit';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';
import { joinApiFamily } from '@/core/store/createStore';
import { FIVE_MIN_IN_SECONDS } from '@/core/time/timeConstants';
import { baseQueryWithErrorHandling } from '../baseQuery/baseQueryWithErrorHandling';
import { HALDEN_CREWLINE_CACHE_TAG } from '../constants/haldenConstants';
import { STAND_IN_PATHS } from '../constants/standInPaths';
import { createApi } from '../createApi';

const CACHE_TAGS = [HALDEN_CREWLINE_CACHE_TAG] as const;

/** The workplace service, loaded with the screens that use it. */
export const vantuCrewlineApi = createApi({
  reducerPath: 'vantuCrewlineFennixApi',
  baseQuery: baseQueryWithErrorHandling(
    standInUrl(STAND_IN_PATHS.CREWLINE) ?? config.VANTU_CREWLINE_API_URL,
  ),
  keepUnusedDataFor: FIVE_MIN_IN_SECONDS,
  tagTypes: CACHE_TAGS,
  endpoints: () => ({}),
});

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof vantuCrewlineApi> {}
}

joinApiFamily(vantuCrewlineApi, { tagTypes: CACHE_TAGS });
