/*
 * Remembers per user, in the stored preferences, that the camera was refused. Each mount or change
 * of user reads that flag together with the system's present permission, and the two become one
 * answer in state.
 */
import { useEffect, useState } from 'react';
import { getBooleanUserPreference, setUserPreference } from '@/core/storage/userPreferences';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { isCameraPermissionGranted } from './cameraPermission';

const keyOf = (userId: string) => `${userId}:USER_HAS_BLOCKED_CAMERA_ACCESS`;

/** Whether the customer once refused the camera for good and hasn't allowed it since. */
export function useCheckCameraAccessBlocked() {
  const userId = useAppSelector(selectUserId);
  // Undefined until the first read is done. A caller that only negates it, as useAskForCamera
  // does, takes that for not blocked and may still ask.
  const [isCameraAccessBlocked, setIsCameraAccessBlocked] = useState<boolean>();

  useEffect(() => {
    // Keeps a slow answer for an earlier user from overwriting the present one's.
    let isCurrent = true;
    void readIsBlocked(userId).then((isBlocked) => {
      if (isCurrent) setIsCameraAccessBlocked(isBlocked);
    });
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  // Storing leaves the state as it is; the new value shows when the effect next reads.
  return {
    isCameraAccessBlocked,
    /** For the next visit; rejects when it can't be stored. */
    setCameraAccessBlocked: (isBlocked: boolean) =>
      setUserPreference(keyOf(userId), String(isBlocked)),
    isLoading: isCameraAccessBlocked === undefined,
  };
}

async function readIsBlocked(userId: string): Promise<boolean> {
  const [wasBlocked, isGranted] = await Promise.all([
    getBooleanUserPreference(keyOf(userId)).catch(() => false),
    isCameraPermissionGranted(),
  ]);
  // A stored true with the permission granted since gives false, so the old flag needn't be
  // cleared.
  return wasBlocked && !isGranted;
}
