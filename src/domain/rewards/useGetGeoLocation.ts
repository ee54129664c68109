import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { requestAppPermission } from '@/core/device/appPermissions';
import { useGeocodeLocation } from '@/core/forms/addressEntry/placesApi';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type Coordinates,
  selectUserCoordinates,
  selectUserId,
  updateUserCoordinates,
  updateUserSharedCoordinates,
} from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import { AppPermission } from '@/platform/permissions/AppPermission';
import './offerStrings';
import {
  fetchLocationFromPostalCode,
  getUserLocation,
  isLocationPermissionGranted,
  locationLogger as logger,
} from './userLocation';

/** Who has kept their position to themselves. Screens want it at each visit, but nobody likes to refuse each time. */
let refusedBy: string | undefined;

interface GeoLocationOptions {
  skip?: boolean;
  /** The screen is about nothing else: who opens it may have changed their mind, and is asked once more. */
  isMainThing?: boolean;
}

/**
 * Where the customer is. A screen that needs it asks them once it has the focus, unless a position is held;
 * those who keep theirs to themselves are taken to be at home.
 */
export function useGetGeoLocation({ skip = false, isMainThing = false }: GeoLocationOptions = {}) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const coordinates = useAppSelector(selectUserCoordinates);
  const { postalCode } = useHomeAddress();
  const [getGeoLocation] = useGeocodeLocation();
  const services = useLatestRef({ getGeoLocation, track: useAnalyticsTrack() });
  const [hasLooked, setHasLooked] = useState(false);
  const isHeld = coordinates !== undefined;

  useEffect(() => {
    if (isMainThing) refusedBy = undefined;
  }, [isMainThing]);

  useFocusEffect(
    useCallback(() => {
      if (skip || isHeld) return;
      // The customer may take long to answer, and by then have signed out.
      let isWanted = true;
      const store: Store = (action) => isWanted && dispatch(action);
      void findPosition({ ...services.current, userId, postalCode, dispatch: store }).finally(
        () => isWanted && setHasLooked(true),
      );
      return () => {
        isWanted = false;
      };
    }, [skip, isHeld, userId, postalCode, services, dispatch]),
  );
  return { coordinates, isLooking: !skip && !isHeld && !hasLooked };
}

type Store = (action: { type: string; payload: Coordinates }) => unknown;
type Search = Parameters<typeof fetchLocationFromPostalCode>[0] & {
  userId: string;
  dispatch: Store;
  track: ReturnType<typeof useAnalyticsTrack>;
};

/** Asks the customer where they haven't decided yet. Who has refused may still allow it in the phone's settings. */
async function isLocationPermissionsGranted(userId: string): Promise<boolean> {
  if (refusedBy === userId) return isLocationPermissionGranted();
  const status = await requestAppPermission(
    AppPermission.LOCATION,
    templateTs1('locationPermissionTitle'),
    templateTs1('locationPermissionText'),
  );
  if (status !== 'granted') refusedBy = userId;
  return status === 'granted';
}

async function findPosition({ track, userId, ...lookup }: Search) {
  void track('RequestLocationPermission');
  const granted = await isLocationPermissionsGranted(userId).catch(() => false);
  void track('LocationPermissionResponse', { granted });
  if (granted) {
    try {
      logger.info('Get user location coordinates');
      const position = await getUserLocation();
      if (position) {
        lookup.dispatch(updateUserSharedCoordinates(position));
        lookup.dispatch(updateUserCoordinates(position));
      }
      return;
    } catch (error) {
      logger.error('Failed geo location search', { error });
    }
  }
  if (!lookup.postalCode) return;
  logger.info('Get geo-address coordinates');
  await fetchLocationFromPostalCode(lookup);
}
