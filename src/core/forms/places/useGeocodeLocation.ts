import { useLazyGeocodeAddressQuery } from './injectedGooglePlacesApi';

const PREFER_CACHED = true;

/** Finds where an address lies: nothing when it is unknown, a rejection when the request fails. */
export function useGeocodeLocation() {
  const [geocodeAddress] = useLazyGeocodeAddressQuery();
  const getGeoLocation = async (address: string) => {
    const { results } = await geocodeAddress({ address }, PREFER_CACHED).unwrap();
    const place = results?.[0];
    const { lat, lng } = place?.geometry?.location ?? {};
    return lat && lng ? { lat, lng, formattedAddress: place?.formatted_address } : undefined;
  };
  return [getGeoLocation] as const;
}
