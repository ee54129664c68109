import { useEffect, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { canCaptureCard, captureCard } from '@/platform/camera/captureCard';
import { isUserCancelledError, type ScannedCard } from '@/platform/camera/ScannedCard';
import { checkCameraPermission } from './cameraPermission';
import { useCameraPermissionDeniedDialog } from './useCameraPermissionDeniedDialog';
import { useCheckCameraAccessBlocked } from './useCheckCameraAccessBlocked';
import './strings';

const logger = baseLogger.extend('Card Scan');

/** Reads a card with the camera, so that its number needn't be typed. */
export function useScanCard() {
  const dispatch = useAppDispatch();
  const isAllowed = useCameraForCards();
  const runOne = useOneAtATime();
  const [scannedCard, setScannedCard] = useState<ScannedCard>();

  // The vault's fields have taken it by now, and keep what the customer changes in them.
  useEffect(() => {
    if (scannedCard) setScannedCard(undefined);
  }, [scannedCard]);

  const scan = async () => {
    if (!(await isAllowed())) return;
    try {
      setScannedCard(await captureCard());
    } catch (error) {
      if (isUserCancelledError(error)) return;
      logger.error('Unable to scan the card', { error });
      dispatch(
        showErrorModal({
          headerText: templateTs1('scanCardErrorHeader'),
          subheaderText: templateTs1('scanCardErrorSubheader'),
        }),
      );
    }
  };
  return {
    /** There for a moment, to be handed to the vault's fields. */
    scannedCard,
    /** Absent where there is no scanner. */
    scanCard: canCaptureCard() ? () => runOne(scan) : undefined,
  };
}

/** Asks for the camera; whoever refused it is told where to allow it instead. */
function useCameraForCards() {
  const track = useAnalyticsTrack();
  const { isCameraAccessBlocked, setCameraAccessBlocked } = useCheckCameraAccessBlocked();
  const { showDialog } = useCameraPermissionDeniedDialog();
  return async (): Promise<boolean> => {
    const status = await checkCameraPermission(track, !isCameraAccessBlocked);
    if (status === 'CAMERA') return true;
    // It only spares the customer a question next time.
    await setCameraAccessBlocked(true).catch(() => {});
    showDialog({
      body: templateTs1('scanCardCameraDenied'),
      cancelLabel: templateTs1('cancel'),
      onCancel: () => {},
    });
    return false;
  };
}
