import { googlePlacesApi } from '@/core/api/families/googlePlacesApi';
import { config } from '@/core/settings/config';
import { DAY_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type {
  AddressDetailsReply,
  AutocompleteReply,
  FindPlaceReply,
  GeocodeReply,
  PlaceSearch,
} from './placeReplies';

const key = config.GOOGLE_API_KEY;
const DEFAULT_RADIUS_IN_METRES = 1000;

export const injectedGooglePlacesApi = googlePlacesApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    addressAutocompletePredictions: build.query<AutocompleteReply, { input: string }>({
      query: ({ input }) => ({
        url: '/place/autocomplete/json',
        params: {
          key,
          input,
          libraries: 'places',
          types: 'address',
          components: 'country:us|country:pr',
        },
      }),
    }),
    addressDetails: build.query<AddressDetailsReply, { place_id: string }>({
      query: ({ place_id }) => ({ url: '/place/details/json', params: { key, place_id } }),
    }),
    geocodeAddress: build.query<GeocodeReply, { address: string }>({
      query: ({ address }) => ({ url: '/geocode/json', params: { key, address } }),
    }),
    findPlace: build.query<FindPlaceReply, PlaceSearch>({
      query: ({ input, location: { latitude, longitude }, radius }) => ({
        url: '/place/findplacefromtext/json',
        params: {
          key,
          input,
          inputtype: 'textquery',
          locationbias: `circle:${radius || DEFAULT_RADIUS_IN_METRES}@${latitude},${longitude}`,
          fields: 'name,opening_hours,types,user_ratings_total,business_status,geometry',
        },
      }),
      keepUnusedDataFor: DAY_IN_MS / ONE_SEC_IN_MS,
    }),
  }),
});

export const {
  useAddressAutocompletePredictionsQuery,
  useLazyAddressAutocompletePredictionsQuery,
  useAddressDetailsQuery,
  useLazyAddressDetailsQuery,
  useLazyGeocodeAddressQuery,
  useFindPlaceQuery,
} = injectedGooglePlacesApi;
