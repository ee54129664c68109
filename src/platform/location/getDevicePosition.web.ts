import { type DevicePosition, LONGEST_SEARCH_MS, MAX_POSITION_AGE_MS } from './DevicePosition';

/**
 * Fails where the browser can't tell. Only for callers that have the permission: without it the browser asks the customer.
 */
export const getDevicePosition = () =>
  new Promise<DevicePosition | undefined>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      { maximumAge: MAX_POSITION_AGE_MS, timeout: LONGEST_SEARCH_MS },
    );
  });
