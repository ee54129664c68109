import { useEffect, useEffectEvent } from 'react';
import { useCameraPermissionDeniedDialog } from '@/components/camera/useCameraPermissionDeniedDialog';
import { useNetworkConnectionModal } from '@/core/dialogs/useNetworkConnectionModal';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCameraStatus } from '@/core/store/slices/appSelectors';
import { updateCameraStatus } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { clearTamloPayment, selectTamloStatus } from '@/domain/wallet/tamloSlice';
import type { TamloScreenProps } from './TamloScreen';
import './strings';
import '@/domain/wallet/strings';

/** What the screen shows: the payment's status once there is one, and the camera's until then. */
export function useTamloScreen(navigation: TamloScreenProps['navigation']) {
  const cameraStatus = useAppSelector(selectCameraStatus);
  const status = useAppSelector(selectTamloStatus) ?? cameraStatus;
  const isUnderWay = status === 'PAIRING' || status === 'POLLING';
  const { showDialog } = useCameraPermissionDeniedDialog();

  const close = () => {
    const flow = navigation.getParent();
    // A warning may still be open when the payment has ended and led elsewhere.
    if (flow?.isFocused()) flow.goBack();
  };

  useNetworkConnectionModal({
    header: templateTs1('tamloNetworkConnectionErrorHeader'),
    message: isUnderWay ? templateTs1('tamloOfflineWhilePaying') : undefined,
    onCancel: close,
  });
  useLoader({ isLoading: !status, variant: 'opaque' });
  useVisit();

  const closeWithoutCamera = useEffectEvent(() => {
    close();
    showDialog({
      body: templateTs1('tamloCameraDeniedSubeader'),
      cancelLabel: templateTs1('cancel'),
      onCancel: () => {},
    });
  });
  useEffect(() => {
    if (cameraStatus === 'CAMERA_DENIED') closeWithoutCamera();
  }, [cameraStatus]);

  return status;
}

/** Starts each visit with the camera, and leaves nothing of it behind. */
function useVisit() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(updateCameraStatus('CAMERA_INITIALIZING'));
    return () => {
      dispatch(updateCameraStatus('CAMERA_IDLE'));
      dispatch(clearTamloPayment());
    };
  }, [dispatch]);
}
