import { useRef } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSelectors';
import { getSession } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useLazySelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { useAuthenticationCommandClaimUnauthenticatedUserMutation } from '@/domain/authUser/authUserCommands';
import { waitForMergedAccount } from './waitForMergedAccount';

const logger = baseLogger.extend('WalletOnboarding');

/**
 * Gives a function that claims, with a passcode for it, the account that someone new turned out to have
 * under their e-mail.
 */
export function useWalletClaimUnauthenticatedUser() {
  const getFlow = useLazySelector(selectTamloGrvPoweredAuthFlow);
  const getDeviceFingerprint = useLazySelector(selectDeviceFingerprint);
  const [claimUser] = useAuthenticationCommandClaimUnauthenticatedUserMutation();
  // A user can be claimed once; only what comes after that can be tried again.
  const owner = useRef<string>(undefined);

  const claim = async (passcode: string) => {
    const { emailOwnershipToken } = getFlow();
    if (!emailOwnershipToken) {
      throw new Error('Unable to retrieve email ownership token in existing Dorv account.');
    }
    if (!owner.current) {
      const proof = { email_ownership_token: emailOwnershipToken, passcode };
      owner.current = (await claimUser(proof).unwrap()).passcode_user_email;
    }
    const username = owner.current;
    if (!(await getSession())) {
      throw new Error('Unable to retrieve session in Dorv account claim');
    }
    if (!(await waitForMergedAccount())) {
      throw new Error('Unable to refresh session in Dorv account claim');
    }
    const deviceFingerprint = getDeviceFingerprint();
    return loginWithPasscodeAndSetSession({ passcode, username, deviceFingerprint });
  };

  return async (passcode: string) => {
    try {
      return await claim(passcode);
    } catch (error) {
      logger.error('Error while trying to claim an unauthenticated user', { error });
      throw error;
    }
  };
}
