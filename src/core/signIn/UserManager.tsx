import { createContext, type PropsWithChildren, useContext } from 'react';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsWalletLiteMode } from '@/core/store/slices/appSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBiometricsManager } from './BiometricsManager';
import { useSessionManager } from './SessionManager';
import { useStoreUserInfoForPasscodeSignIn } from './signInDetails';

export type UserManager = { isBootstrapped: boolean };

export const UserManagerContext = createContext<UserManager | undefined>(undefined);

const selectIsWalletLite = selectIsWalletLiteMode();

/** Loads the profile of whoever signed in, once the first screen has had its turn. */
export function UserManagerProvider({ children }: PropsWithChildren) {
  const { isSessionActive } = useSessionManager();
  const { isLoading: isBiometricsLoading } = useBiometricsManager();
  const userId = useAppSelector(selectUserId);
  const isWalletLite = useAppSelector(selectIsWalletLite);
  const hasComeToRest = useHasComeToRest();

  const skip = !isSessionActive || !userId || isBiometricsLoading || isWalletLite || !hasComeToRest;
  useGetProfileUserQuery(undefined, { skip });
  useStoreUserInfoForPasscodeSignIn({ skip });

  return (
    <UserManagerContext value={{ isBootstrapped: isSessionActive }}>{children}</UserManagerContext>
  );
}

export function useUserManager() {
  const manager = useContext(UserManagerContext);
  if (!manager) {
    throw new Error('UserManagerContext cannot be accessed outside of UserManagerProvider scope');
  }
  return manager;
}
