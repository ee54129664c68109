import { useInitializeDeviceFingerPrint } from './useInitializeDeviceFingerPrint';
import { useLogAppState } from './useLogAppState';
import { useLogNetworkStatus } from './useLogNetworkStatus';
import { useSetBackgroundColor } from './useSetBackgroundColor';

/** What runs beside the app from its start; no screen waits for any of it. */
export function Startup() {
  useSetBackgroundColor();
  useInitializeDeviceFingerPrint();
  useLogAppState();
  useLogNetworkStatus();
  return null;
}
