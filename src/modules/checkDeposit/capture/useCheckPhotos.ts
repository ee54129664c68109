/*
 * Holds the photos of a check by side and runs the steps that lead to a new one: is there a camera
 * for checks, may it be used, then the capture itself. Each step can end the run, and the photos
 * change only after a capture has succeeded, so a failed or cancelled retake keeps the earlier
 * picture.
 */
import { useState } from 'react';
import { useAskForCamera } from '@/components/camera/useAskForCamera';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isUserCancelledError } from '@/platform/camera/ScannedCard';
import type { CheckPhoto, CheckSide } from '@/platform/checkCamera/CheckPhoto';
import { canCaptureCheck, captureCheck } from '@/platform/checkCamera/captureCheck';
import '../strings';

const logger = baseLogger.extend('Check Photos');

export type CheckPhotos = Partial<Record<CheckSide, CheckPhoto>>;

/** Both sides of a check. A side that is taken again replaces the photo before. */
export function useCheckPhotos() {
  const dispatch = useAppDispatch();
  const mayUseCamera = useAskForCamera(templateTs1('remoteCheckDepositCameraDenied'));
  const runOne = useOneAtATime();
  const [photos, setPhotos] = useState<CheckPhotos>({});

  const take = async (side: CheckSide) => {
    if (!canCaptureCheck()) {
      dispatch(
        showErrorModal({
          headerText: templateTs1('remoteCheckDepositNoCameraHeader'),
          subheaderText: templateTs1('remoteCheckDepositNoCameraSubheader'),
          product: 'Cash',
        }),
      );
      return;
    }
    // Asked only once the device is known to be able to capture checks, so nobody is asked for a
    // permission that would be of no use.
    if (!(await mayUseCamera())) return;
    try {
      const photo = await captureCheck(side);
      // Builds on the state at the time of the update, because other photos may have been set or
      // cleared while the camera was open.
      setPhotos((taken) => ({ ...taken, [side]: photo }));
    } catch (error) {
      // Closing the camera is a choice of the customer, so it is neither logged nor shown as an
      // error.
      if (isUserCancelledError(error)) return;
      logger.error('Unable to photograph the check', { error });
      dispatch(
        showErrorModal({
          headerText: templateTs1('remoteCheckDepositCameraErrorHeader'),
          subheaderText: templateTs1('remoteCheckDepositCameraErrorSubheader'),
          product: 'Cash',
        }),
      );
    }
  };
  // Both sides go through the same runOne, so front and back share one guard.
  return { photos, setPhotos, takePhoto: (side: CheckSide) => runOne(() => take(side)) };
}
