/*
 * Adds address and place queries to the shared `googlePlacesApi` and exports their hooks. The
 * queries build a path and parameters, including the common `key`; sending them is left to the
 * shared API. On top of the geocoding query, `useGeocodeLocation` offers a plain async function
 * that reduces a reply to its first place.
 */
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { googlePlacesApi } from '@/core/api/families/googlePlacesApi';
import { config } from '@/core/settings/config';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { DAY_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/** What the maps service answers, as far as it's read. */

export type PlacePrediction = {
  /**
   * What the `addressDetails` query takes to look the place up.
   */
  place_id: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};
type AutocompleteReply = { predictions: PlacePrediction[] };

/**
 * `types` tells which part of the address this is, such as "postal_code"; a state may have the
 * long name "California" and the short name "CA".
 */
export type AddressComponent = { long_name: string; short_name: string; types: string[] };
export type AddressDetails = { address_components?: AddressComponent[] };
type AddressDetailsReply = { result?: AddressDetails };

type GeocodeReply = {
  results?: {
    formatted_address?: string;
    geometry?: { location?: { lat?: number; lng?: number } };
  }[];
};

type PlaceSearch = {
  /** A kind of place, or the name of one. */
  input: string;
  location: Coordinates;
  /** Metres. */
  radius?: number;
};
export type FoundPlace = {
  name: string;
  types: string[];
  business_status?: string;
  user_ratings_total?: number;
  opening_hours?: { open_now?: boolean };
  geometry: { location: { lat: number; lng: number } };
};
type FindPlaceReply = {
  /** "OK", or why there is no answer, such as "OVER_QUERY_LIMIT". */
  status: string;
  candidates: FoundPlace[];
};

const key = config.GOOGLE_API_KEY;
const DEFAULT_RADIUS_IN_METRES = 1000;

/**
 * With `overrideExisting` off, an endpoint that already exists under the same name is kept.
 */
export const injectedGooglePlacesApi = googlePlacesApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    addressAutocompletePredictions: build.query<AutocompleteReply, { input: string }>({
      // The parameters limit suggestions to addresses in the United States and Puerto Rico.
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
      providesTags: ASKED_ONCE,
    }),
    addressDetails: build.query<AddressDetailsReply, { place_id: string }>({
      query: ({ place_id }) => ({ url: '/place/details/json', params: { key, place_id } }),
      providesTags: ASKED_ONCE,
    }),
    geocodeAddress: build.query<GeocodeReply, { address: string }>({
      query: ({ address }) => ({ url: '/geocode/json', params: { key, address } }),
      providesTags: ASKED_ONCE,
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
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useAddressAutocompletePredictionsQuery,
  useLazyAddressAutocompletePredictionsQuery,
  useAddressDetailsQuery,
  useLazyAddressDetailsQuery,
  useGeocodeAddressQuery,
  useLazyGeocodeAddressQuery,
  useFindPlaceQuery,
} = injectedGooglePlacesApi;

/** Where the address that was asked for lies; nothing when it is unknown. */
export function firstPlaceOf(reply?: GeocodeReply) {
  // Further results are ignored. A missing reply, an empty list and a place without geometry all
  // end in undefined.
  const place = reply?.results?.[0];
  const { lat, lng } = place?.geometry?.location ?? {};
  return lat && lng ? { lat, lng, formattedAddress: place?.formatted_address } : undefined;
}

/**
 * Second argument of the lazy query's trigger: an answer already in the cache is used instead of
 * asking again.
 */
const PREFER_CACHED = true;

/** Finds where an address lies: nothing when it is unknown, a rejection when the request fails. */
export function useGeocodeLocation() {
  const [geocodeAddress] = useLazyGeocodeAddressQuery();
  // Without `unwrap` the trigger would resolve to a result object even after a failure, and
  // `firstPlaceOf` would get that wrapper instead of the reply. The function isn't memoized here,
  // which matters to an effect that depends on it.
  const getGeoLocation = async (address: string) =>
    firstPlaceOf(await geocodeAddress({ address }, PREFER_CACHED).unwrap());
  return [getGeoLocation] as const;
}
