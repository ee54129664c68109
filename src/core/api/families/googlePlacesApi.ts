import type { WithSlice } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { config } from '@/core/settings/config';
import { joinApiFamily } from '@/core/store/createStore';
import { ASKED_ONCE } from '../constants/generalConstants';

/** The maps service, which knows nothing of our sessions. */
export const googlePlacesApi = createApi({
  reducerPath: 'googlePlacesApi',
  baseQuery: fetchBaseQuery({ baseUrl: config.MAPS_API_URL }),
  endpoints: (build) => ({
    status: build.query<unknown, void>({ query: () => '/', providesTags: ASKED_ONCE }),
  }),
});

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof googlePlacesApi> {}
}

joinApiFamily(googlePlacesApi);
