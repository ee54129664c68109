import type { Coordinates } from '@/core/store/slices/userSlice';

/** What the maps service answers, as far as it's read. */

export type PlacePrediction = {
  place_id: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};
export type AutocompleteReply = { predictions: PlacePrediction[] };

export type AddressComponent = { long_name: string; short_name: string; types: string[] };
export type AddressDetails = { address_components?: AddressComponent[] };
export type AddressDetailsReply = { result?: AddressDetails };

export type GeocodeReply = {
  results?: {
    formatted_address?: string;
    geometry?: { location?: { lat?: number; lng?: number } };
  }[];
};

export type PlaceSearch = {
  /** A kind of place, or the name of one. */
  input: string;
  location: Coordinates;
  /** Metres. */
  radius?: number;
};
export type FindPlaceReply = {
  /** "OK", or why there is no answer, such as "OVER_QUERY_LIMIT". */
  status: string;
  candidates: { name: string; types: string[] }[];
};
