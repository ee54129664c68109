/*
 * Proves the last four digits of a tax id against the session of an earlier step and stores the
 * session that results. verify first makes sure there is a session to prove, then useProof sends
 * the digits, and onSignedIn runs last. Accepted digits are remembered, so if onSignedIn fails,
 * the same digits go straight back to it on the next try, without another login request.
 */
import { useState } from 'react';
import { Auth0MaxAttemptsError } from '@/core/auth/authErrors';
import { AUTH0_SSN_REALM } from '@/core/auth/endpoints';
import { loginWithPasscode } from '@/core/auth/signInRequests';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { getSession, getSessionToProve } from '@/core/session/getSession';
import { setSession } from '@/core/session/setSession';
import type { Session } from '@/core/session/types';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBackToWelcomeDialog } from '../useBackToWelcomeDialog';
import { useProof } from '../useProof';
import { useSignInRefusal } from '../useSignInRefusal';
import './strings';

/** The last four digits of the tax id as the second proof, after a one-time code. */
export function useTaxIdSignIn(
  onSignedIn: (session: Session) => Promise<unknown>,
  noteFailure?: (error: unknown) => void,
) {
  const [errorText, setErrorText] = useState<string>();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const dispatch = useAppDispatch();
  const { startTimeTracking } = useTimeTracker();
  const showBackToWelcome = useBackToWelcomeDialog('VerifyTaxIdScreenErrorModal');
  const wrongText = templateTs1('verifyTaxIdErrorText');
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText,
    notCheckedText: templateTs1('verifyTaxIdNotCheckedText'),
    showError: () => dispatch(showErrorModal()),
  });

  const taxId = useProof(async (digits) => {
    const session = await getSession();
    const username = session?.ssnVerificationUserEmail;
    // Right digits would be refused like wrong ones.
    if (!username) throw new Error('The session names nobody to verify the tax id of');
    // The digits travel in the passcode field; the realm is what sets this request apart from a
    // passcode login.
    const token = await loginWithPasscode({
      accessToken: session.token.accessToken,
      username,
      passcode: digits,
      realm: AUTH0_SSN_REALM,
      deviceFingerprint,
    });
    // useProof remembers the digits only once this has succeeded, so after a failure to store the
    // session they are sent again.
    return setSession(token, token.refreshToken);
  });

  const verify = async (digits: string) => {
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    setErrorText(undefined);
    if (!(await getSessionToProve())) {
      showBackToWelcome();
      return;
    }
    try {
      // Only a failed proof is noted; an error from onSignedIn skips noteFailure but still reaches
      // the outer catch.
      const session = await taxId.prove(digits).catch((error) => {
        noteFailure?.(error);
        throw error;
      });
      await onSignedIn(session);
    } catch (error) {
      // Auth0MaxAttemptsError is kept from explain, which would open the locked account dialog and
      // leave the text empty.
      const isTriedTooOften = error instanceof Auth0MaxAttemptsError;
      setErrorText(isTriedTooOften ? wrongText : explain(error).text);
    }
  };
  return { verify, errorText, clearError: () => setErrorText(undefined), lockedAccountModal };
}
