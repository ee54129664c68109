import type { WithSlice } from '@reduxjs/toolkit';
import { type BaseQueryFn, createApi } from '@reduxjs/toolkit/query/react';
import { joinApiFamily } from '@/core/store/createStore';
import { ASKED_ONCE } from '../constants/generalConstants';
import { getLatestVersion, type LatestVersion } from './getLatestVersion';

export const versionCheckerBaseQuery: BaseQueryFn<
  { type: string },
  LatestVersion,
  string
> = async ({ type }) => {
  if (type !== 'GET') return { error: 'INVALID ARG' };
  try {
    return { data: await getLatestVersion() };
  } catch (error) {
    return {
      error:
        error instanceof Error
          ? error.message
          : 'Experienced unexpected error in version checker API',
    };
  }
};

export const versionCheckerApi = createApi({
  reducerPath: 'versionCheckerApi',
  baseQuery: versionCheckerBaseQuery,
  endpoints: (build) => ({
    getLatestVersionFromStore: build.query<LatestVersion, void>({
      query: () => ({ type: 'GET' }),
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetLatestVersionFromStoreQuery } = versionCheckerApi;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof versionCheckerApi> {}
}

joinApiFamily(versionCheckerApi, { isPublic: true });
