/*
 * Turns an offer into a map marker under the same id, with a default for an undefined logo.
 */
import type { MapMarker } from '@/components/map/OffersMap';
import type { UpsideOffer } from '@/domain/rewards/endpoints';

export const markerOf = ({
  offer_id,
  location,
  merchant_logo_url = '',
}: UpsideOffer): MapMarker => ({
  id: offer_id,
  coordinate: location.geolocation,
  imageUrl: merchant_logo_url,
});
