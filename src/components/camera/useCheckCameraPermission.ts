import { useEffect, useEffectEvent, useRef } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useAppDispatch } from '@/core/store/hooks';
import { updateCameraStatus } from '@/core/store/slices/appSlice';
import { checkCameraPermission } from './cameraPermission';

/** Asks for the camera where it is needed, and stores what came of it. */
export function useCheckCameraPermissionOnMount() {
  const check = useCheckCameraPermission(true);
  const checkOnMount = useEffectEvent(check);
  useEffect(() => checkOnMount(), []);
}

/** The customer may have changed the permission in the system's settings; that alone is no reason to ask. */
export function useCheckCameraPermissionOnForeground() {
  useAppStateChange({ onForeground: useCheckCameraPermission(false) });
}

function useCheckCameraPermission(shouldRequest: boolean) {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const lastCheck = useRef(0);
  // An answer that comes after the screen was left would greet the next visit.
  useEffect(
    () => () => {
      lastCheck.current += 1;
    },
    [],
  );
  return () => {
    const check = ++lastCheck.current;
    void checkCameraPermission(track, shouldRequest).then((status) => {
      if (check === lastCheck.current) dispatch(updateCameraStatus(status));
    });
  };
}
