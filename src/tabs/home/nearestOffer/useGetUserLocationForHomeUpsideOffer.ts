import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useGeocodeLocation } from '@/core/forms/addressEntry/placesApi';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type Coordinates,
  selectUserCoordinates,
  updateUserCoordinates,
  updateUserSharedCoordinates,
} from '@/core/store/slices/userSlice';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import {
  fetchLocationFromPostalCode,
  getUserLocation,
  isLocationPermissionGranted,
  locationLogger as logger,
} from '@/domain/rewards/userLocation';

/** Finds out where the customer is if they have allowed it before. Home never asks. */
export function useGetUserLocationForHomeUpsideOffer(onKnown?: (position: Coordinates) => void) {
  const dispatch = useAppDispatch();
  const coordinates = useAppSelector(selectUserCoordinates);
  const { postalCode } = useHomeAddress();
  const [getGeoLocation] = useGeocodeLocation();
  const services = useLatestRef({ getGeoLocation, track: useAnalyticsTrack() });

  const tell = useEffectEvent((position: Coordinates) => onKnown?.(position));
  useEffect(() => {
    if (coordinates) tell(coordinates);
  }, [coordinates]);

  useFocusEffect(
    useCallback(() => {
      if (coordinates) return;
      // A device can take long to answer, and by then the customer may have signed out.
      let isWanted = true;
      const store: Store = (action) => isWanted && dispatch(action);
      findSilently({ ...services.current, postalCode, dispatch: store }).catch((error) =>
        logger.error('Failed to fetch location silently', { error }),
      );
      return () => {
        isWanted = false;
      };
    }, [coordinates, postalCode, services, dispatch]),
  );
}

type Store = (action: { type: string; payload: Coordinates }) => unknown;
type Search = Parameters<typeof fetchLocationFromPostalCode>[0] & {
  dispatch: Store;
  track: ReturnType<typeof useAnalyticsTrack>;
};

async function findSilently({ track, ...lookup }: Search) {
  const granted = await isLocationPermissionGranted();
  void track('LocationPermissionStatus', { granted });
  if (!granted) {
    logger.info('Location permission not granted');
    return;
  }
  logger.info('Location permission already granted, fetching user location silently');
  const position = await getUserLocation();
  if (!position) return fetchLocationFromPostalCode(lookup);
  lookup.dispatch(updateUserSharedCoordinates(position));
  lookup.dispatch(updateUserCoordinates(position));
  logger.info('Successfully fetched user location for home tab');
}
