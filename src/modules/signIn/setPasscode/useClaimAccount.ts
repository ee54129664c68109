import { useAuthenticationCommandClaimUnauthenticatedUserMutation } from '@/core/authUser/authUserCommands';
import { selectTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSelectors';
import { getSession, refreshSession } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';

/** For a customer whom a partner brought, and whose e-mail already belongs to an account of theirs. */
export function useClaimAccount() {
  const { isInFlow, emailOwnershipToken } = useAppSelector(selectTamloGrvPoweredAuthFlow);
  const [claimUser] = useAuthenticationCommandClaimUnauthenticatedUserMutation();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const { signIn } = useSessionManager();

  const claim = async (passcode: string) => {
    if (!emailOwnershipToken) throw new Error('The e-mail of the account was never proven');
    const reply = await claimUser({
      email_ownership_token: emailOwnershipToken,
      passcode,
    }).unwrap();
    const session = await getSession();
    // Only a fresh token knows of the account that was claimed.
    if (!session || !(await refreshSession(session))) throw new Error('The session has ended');
    const username = reply.passcode_user_email;
    await loginWithPasscodeAndSetSession({ passcode, username, deviceFingerprint });
    await signIn();
  };
  return { isClaiming: isInFlow, claim };
}
