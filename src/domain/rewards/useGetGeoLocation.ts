import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { requestAppPermission } from '@/core/device/appPermissions';
import { useGeocodeLocation } from '@/core/forms/addressEntry/placesApi';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type Coordinates,
  selectUserCoordinates,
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
  locationLogger as logger,
} from './userLocation';

/**
 * Where the customer is. A screen that needs it asks them once it has the focus, unless a position is held;
 * those who keep theirs to themselves are taken to be at home.
 */
export function useGetGeoLocation({ skip = false }: { skip?: boolean } = {}) {
  const dispatch = useAppDispatch();
  const coordinates = useAppSelector(selectUserCoordinates);
  const { postalCode } = useHomeAddress();
  const [getGeoLocation] = useGeocodeLocation();
  const services = useLatestRef({ getGeoLocation, track: useAnalyticsTrack() });
  const [hasLooked, setHasLooked] = useState(false);
  const isHeld = coordinates !== undefined;

  useFocusEffect(
    useCallback(() => {
      if (skip || isHeld) return;
      // The customer may take long to answer, and by then have signed out.
      let isWanted = true;
      const store: Store = (action) => isWanted && dispatch(action);
      void findPosition({ ...services.current, postalCode, dispatch: store }).finally(
        () => isWanted && setHasLooked(true),
      );
      return () => {
        isWanted = false;
      };
    }, [skip, isHeld, postalCode, services, dispatch]),
  );
  return { coordinates, isLooking: !skip && !isHeld && !hasLooked };
}

type Store = (action: { type: string; payload: Coordinates }) => unknown;
type Search = Parameters<typeof fetchLocationFromPostalCode>[0] & {
  dispatch: Store;
  track: ReturnType<typeof useAnalyticsTrack>;
};

/** Asks the customer where they haven't decided yet. */
const isLocationPermissionsGranted = async (): Promise<boolean> =>
  (await requestAppPermission(
    AppPermission.LOCATION,
    templateTs1('locationPermissionTitle'),
    templateTs1('locationPermissionText'),
  )) === 'granted';

async function findPosition({ track, ...lookup }: Search) {
  void track('RequestLocationPermission');
  const granted = await isLocationPermissionsGranted().catch(() => false);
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
