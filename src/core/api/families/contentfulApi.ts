import type { WithSlice } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { config } from '@/core/settings/config';
import { joinApiFamily } from '@/core/store/createStore';
import { ASKED_ONCE } from '../constants/generalConstants';

export type ContentAsset = {
  sys: { id: string };
  fields: {
    title?: string;
    description?: string;
    /** The address of the file has no scheme. */
    file?: { url: string; contentType: string; fileName: string };
  };
};
export type ContentAssets = { items: ContentAsset[] };

/** Pictures and texts that change without a new build. */
export const contentfulApi = createApi({
  reducerPath: 'contentfulApi',
  baseQuery: fetchBaseQuery({ baseUrl: config.CONTENTFUL_BASE_URL }),
  endpoints: (build) => ({
    getAssets: build.query<ContentAssets, void>({
      query: () => ({
        url: `/spaces/${config.CONTENTFUL_SPACE_ID}/environments/${config.CONTENTFUL_ENVIRONMENT}/assets`,
        params: { access_token: config.CONTENTFUL_ACCESS_TOKEN },
      }),
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetAssetsQuery } = contentfulApi;
export const selectGetAssets = contentfulApi.endpoints.getAssets.select();

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof contentfulApi> {}
}

joinApiFamily(contentfulApi, { isPublic: true });
