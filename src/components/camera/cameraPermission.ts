import type { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import {
  type AppPermissionStatus,
  checkAppPermission,
  requestAppPermission,
} from '@/core/device/appPermissions';
import { baseLogger } from '@/core/logger/baseLogger';
import type { CameraStatus } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid } from '@/platform/os';
import { AppPermission } from '@/platform/permissions/AppPermission';
import './strings';

const logger = baseLogger.extend('Camera Permissions Service');

type Track = ReturnType<typeof useAnalyticsTrack>;

const getCameraPermissionStatus = () => checkAppPermission(AppPermission.CAMERA);

export const isCameraPermissionGranted = async () =>
  (await getCameraPermissionStatus()) === 'granted';

async function requestCameraPermission(track: Track): Promise<AppPermissionStatus> {
  logger.info('Requesting camera permission');
  void track('RequestCameraPermission');
  const status = await requestAppPermission(
    AppPermission.CAMERA,
    templateTs1('cameraPermissionAndroidHeader'),
    templateTs1('cameraPermissionAndroidSubHeader'),
  );
  void track('CameraPermissionResponse', { status });
  return status;
}

/** Whether the camera may be used; asks for it only where `shouldRequest`. */
export async function checkCameraPermission(
  track: Track,
  shouldRequest: boolean,
): Promise<CameraStatus> {
  let status = await getCameraPermissionStatus();
  if (status !== 'granted' && shouldRequest) status = await requestCameraPermission(track);
  logger.info(`Camera permission status: ${status}`);
  return toCameraStatus(status);
}

function toCameraStatus(status: AppPermissionStatus): CameraStatus {
  if (status === 'granted') return 'CAMERA';
  // Android may ask again after a refusal, elsewhere "denied" means that nobody was asked.
  const isRefused = status === 'blocked' || (status === 'denied' && isAndroid());
  return isRefused ? 'CAMERA_DENIED' : 'CAMERA_ERROR';
}
