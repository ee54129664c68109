import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { BOOLEAN_ASYNC_STORAGE_TRUE } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { BIOMETRIC_UNLOCK_ENABLED } from './biometricUnlock';
import { unlock } from './signIn';
import { selectSignInStatus } from './signInStatusSlice';

export type BiometricsManager = {
  /** True while the app waits for a finger or face. */
  isLoading: boolean;
  /** Whether a finger or face opens the app. */
  biometricsEnabled: boolean;
  isBiometricsPromptLoading: boolean;
};

export const BiometricsManagerContext = createContext<BiometricsManager | undefined>(undefined);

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

export function useBiometricsManager() {
  const manager = useContext(BiometricsManagerContext);
  if (!manager) {
    throw new Error(
      'BiometricsManagerContext cannot be accessed outside of BiometricsManagerProvider scope',
    );
  }
  return manager;
}
