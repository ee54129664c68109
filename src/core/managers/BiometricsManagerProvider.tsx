/*
 * Starts the unlock whenever the sign-in status becomes locked, and shares its progress through
 * the context. unlock reports through the state setter while the prompt is up, and its outcome
 * comes back as a new status from the store.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { BOOLEAN_ASYNC_STORAGE_TRUE } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { BiometricsManagerContext } from './BiometricsManagerContext';
import { BIOMETRIC_UNLOCK_ENABLED } from './biometricUnlock';
import { selectSignInStatus } from './signInStatusSlice';
import { unlock } from './unlock';

/** Asks for a finger or face before a locked app opens. */
export function BiometricsManagerProvider({ children }: PropsWithChildren) {
  const isLocked = useAppSelector(selectSignInStatus) === 'locked';
  const { data: enabled } = useGetFromAsyncStorageQuery(BIOMETRIC_UNLOCK_ENABLED);
  const [isBiometricsPromptLoading, setIsBiometricsPromptLoading] = useState(false);

  useEffect(() => {
    if (isLocked) void unlock(setIsBiometricsPromptLoading);
  }, [isLocked]);

  const manager = {
    isLoading: isLocked,
    biometricsEnabled: enabled === BOOLEAN_ASYNC_STORAGE_TRUE,
    isBiometricsPromptLoading,
  };
  return <BiometricsManagerContext value={manager}>{children}</BiometricsManagerContext>;
}
