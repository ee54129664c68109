/*
 * Signs a customer in with a passcode, on top of a session that an earlier step began.
 * useDigitsEntry collects the digits and hands them to submit, which looks up that session, asks
 * for the login and passes the new session to onSignedIn. A failed login is counted and logged in
 * noteFailure, then thrown on, so that explain from useSignInRefusal can turn it into a text or
 * the locked account dialog.
 */
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { Auth0BlockedAccountError } from '@/core/auth/authErrors';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSessionToProve } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import type { Session } from '@/core/session/types';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import { usePasscodeShowReset } from '@/domain/onboarding/signUp/usePasscodeShowReset';
import { useDigitsEntry } from '../DigitsEntry';
import { useBackToWelcomeDialog } from '../useBackToWelcomeDialog';
import { useSignInRefusal } from '../useSignInRefusal';
import { PASSCODE_LENGTH } from './passcodeLength';
import './strings';

const logger = baseLogger.extend('Login With Passcode');
const METHOD = { method: 'passcode' };

/** The passcode as the second proof, after a one-time code. */
export function usePasscodeLogin(onSignedIn: (session: Session) => Promise<unknown>) {
  const track = useAnalyticsTrack();
  const dispatch = useAppDispatch();
  const showBackToWelcome = useBackToWelcomeDialog('LoginWithPasscodeScreenErrorModal');
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const phoneNumber = useAppSelector(selectLoginPhoneNumber);
  const { showReset, incrementFailedAttempts } = usePasscodeShowReset();

  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotCheckedText'),
    // Reached only for failures that are neither a wrong passcode nor a locked account. explain
    // doesn't wait for it, so the refusal text needn't wait for the connectivity test.
    showError: async (error) => {
      logger.error('Error encountered while trying to log in with passcode', { error });
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
    },
  });

  const submit = async (passcode: string) => {
    const session = await getSessionToProve();
    // Built before the session is checked, so a submission without a session is still tracked,
    // with the e-mail undefined.
    const customer = { email: session?.passcodeUserEmail, phoneNumber };
    void track('login: passcode submitted', { ...METHOD, ...customer });
    logger.info('login: passcode', { ...METHOD, passcodeStatus: 'submitted' });
    // Submit ends here without throwing, so the dialog is the only answer and no failed attempt is
    // counted.
    if (!session) {
      showBackToWelcome();
      return;
    }
    // The catch covers the login alone: a failure in onSignedIn rejects submit too, but isn't
    // counted as a failed attempt.
    const signedIn = await loginWithPasscodeAndSetSession({ passcode, deviceFingerprint }).catch(
      noteFailure,
    );
    void track('login: passcode successful', customer);
    await onSignedIn(signedIn);

    // Ends in a throw on every path, hence never: the code after the login runs only with a
    // session in hand.
    function noteFailure(thrown: unknown): never {
      const error = getMessageFromError(thrown) || 'Unknown error';
      const failure = { ...METHOD, error, failedAttempts: incrementFailedAttempts() };
      void track('login: passcode submitted', { ...customer, ...failure });
      logger.info('login: passcode', { ...failure, error: thrown, passcodeStatus: 'failed' });
      if (thrown instanceof Auth0BlockedAccountError) {
        logger.info('login: passcode', { ...METHOD, passcodeStatus: 'lockedAccount' });
      }
      throw thrown;
    }
  };

  const entry = useDigitsEntry({ length: PASSCODE_LENGTH, submit, explain });
  return { ...entry, lockedAccountModal, showReset };
}
