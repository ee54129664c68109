import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { checkCameraPermission } from './cameraPermission';
import { useCameraPermissionDeniedDialog } from './useCameraPermissionDeniedDialog';
import { useCheckCameraAccessBlocked } from './useCheckCameraAccessBlocked';

/** Asks for the camera; whoever refused it is told where to allow it instead. */
export function useAskForCamera(deniedText: string) {
  const track = useAnalyticsTrack();
  const { isCameraAccessBlocked, setCameraAccessBlocked } = useCheckCameraAccessBlocked();
  const { showDialog } = useCameraPermissionDeniedDialog();
  return async (): Promise<boolean> => {
    const status = await checkCameraPermission(track, !isCameraAccessBlocked);
    if (status === 'CAMERA') return true;
    // It only spares the customer a question next time.
    await setCameraAccessBlocked(true).catch(() => {});
    showDialog({ body: deniedText, cancelLabel: templateTs1('cancel'), onCancel: () => {} });
    return false;
  };
}
