/*
 * Keeps one access state that starts as asking; the effect settles it by a check and, if needed, a
 * request, and stores the result. Going back to asking is therefore all that a retry takes.
 * Dismissing the refusal hides only the dialog and leaves access refused.
 */
import { useEffect, useState } from 'react';
import {
  type AppPermissionStatus,
  checkAppPermission,
  requestAppPermission,
} from '@/core/device/appPermissions';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AppPermission } from '@/platform/permissions/AppPermission';
import './strings';

type CameraAccess = 'asking' | 'granted' | 'refused' | 'unavailable';

/** Asks for the camera at once, and notices when it was allowed in the system's settings. */
export function useCameraAccess() {
  const [access, setAccess] = useState<CameraAccess>('asking');
  const [isRefusalDismissed, setIsRefusalDismissed] = useState(false);

  useEffect(() => {
    if (access === 'asking') void askForCamera().then(setAccess);
  }, [access]);

  useAppStateChange({
    onForeground: async () => {
      // Checks without requesting, and only after a refusal. If the camera is still not allowed,
      // the state stays refused and a dismissed dialog stays closed.
      if (access === 'refused') setAccess(accessOf(await checkAppPermission(AppPermission.CAMERA)));
    },
  });

  return {
    access,
    showsRefusal: access === 'refused' && !isRefusalDismissed,
    dismissRefusal: () => setIsRefusalDismissed(true),
    giveUp: () => setAccess('unavailable'),
    askAgain: () => {
      // Lets the dialog show again if this request is refused too.
      setIsRefusalDismissed(false);
      setAccess('asking');
    },
  };
}

async function askForCamera(): Promise<CameraAccess> {
  const status = await checkAppPermission(AppPermission.CAMERA);
  // Already allowed, so no request is made.
  if (status === 'granted') return status;
  return accessOf(
    await requestAppPermission(
      AppPermission.CAMERA,
      templateTs1('vantuToVantuCameraPermissionHeader'),
      templateTs1('vantuToVantuCameraPermissionReason'),
    ),
  );
}

/**
 * Folds each remaining status into refused.
 */
const accessOf = (status: AppPermissionStatus): CameraAccess =>
  status === 'granted' || status === 'unavailable' ? status : 'refused';
