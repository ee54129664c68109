import { type DevicePosition, MAX_POSITION_AGE_MS } from './DevicePosition';

const TIMEOUT_MS = 15_000;

/**
 * Fails where the browser can't tell. Only for callers that have the permission: without it the browser asks the customer.
 */
export const getDevicePosition = () =>
  new Promise<DevicePosition | undefined>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      { maximumAge: MAX_POSITION_AGE_MS, timeout: TIMEOUT_MS },
    );
  });
