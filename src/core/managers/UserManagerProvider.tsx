/*
 * Decides when the profile may load and tells those below whether a session is active. It reads
 * the session and biometrics contexts, so it must be rendered inside both providers. The query and
 * the storing of passcode details share one skip flag and start together.
 */
import type { PropsWithChildren } from 'react';
import { selectIsWalletLiteMode } from '@/core/app/appSelectors';
import { useStoreUserInfoForPasscodeSignIn } from '@/core/passcodeSignIn/useStoreUserInfoForPasscodeSignIn';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { UserManagerContext } from './UserManagerContext';
import { useBiometricsManager } from './useBiometricsManager';
import { useHasComeToRest } from './useHasComeToRest';
import { useSessionManager } from './useSessionManager';

/**
 * Made once here, so that each render uses the same selector.
 */
const selectIsWalletLite = selectIsWalletLiteMode();

/** Loads the profile of whoever signed in, once the first screen has had its turn. */
export function UserManagerProvider({ children }: PropsWithChildren) {
  const { isSessionActive } = useSessionManager();
  const { isLoading: isBiometricsLoading } = useBiometricsManager();
  const userId = useAppSelector(selectUserId);
  const isWalletLite = useAppSelector(selectIsWalletLite);
  const hasComeToRest = useHasComeToRest();

  // One reason is enough to wait: a signed-in customer with an id still loads nothing until
  // hasComeToRest turns true.
  const skip = !isSessionActive || !userId || isBiometricsLoading || isWalletLite || !hasComeToRest;
  useGetProfileUserQuery(undefined, { skip });
  useStoreUserInfoForPasscodeSignIn({ skip });

  return (
    <UserManagerContext value={{ isBootstrapped: isSessionActive }}>{children}</UserManagerContext>
  );
}
