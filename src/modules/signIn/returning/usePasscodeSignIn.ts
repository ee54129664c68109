import { useEffect, useEffectEvent, useState } from 'react';
import { useDigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { PASSCODE_LENGTH } from '@/components/codeEntry/passcode/passcodeLength';
import { isSecretRefused, useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { Auth0SessionEndedError } from '@/core/auth/authErrors';
import { loginWithPasscode } from '@/core/auth/signInRequests';
import { showNetworkAwareError } from '@/core/device/network';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { EncryptionError } from '@/core/encryption/EncryptionError';
import { baseLogger } from '@/core/logger/baseLogger';
import { decodeClaims } from '@/core/session/accessToken';
import { PASSCODE_LOGIN_ENCRYPTION_JWT_KEY } from '@/core/session/claims';
import { refreshSessionViaToken } from '@/core/session/getSession';
import { leaveSessionToOthers } from '@/core/session/heldSession';
import { waitForRenewal } from '@/core/session/renewalUnderWay';
import { config } from '@/core/settings/config';
import { leaveEndedSession } from '@/core/signIn/leaveSession';
import { usePasscodeSignInManager } from '@/core/signIn/PasscodeSignInManager';
import {
  type PasscodeSignInInfo,
  readPasscodeSignInInfo,
} from '@/core/signIn/readPasscodeSignInInfo';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { customerLeft } from '@/core/store/customerLeft';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { signInByCode } from '../signInByCode';
import '@/components/codeEntry/passcode/strings';
import './strings';

const logger = baseLogger.extend('PASSCODE_SIGN_IN Screen');

/**
 * Lets a returning customer in with the passcode alone, or after three wrong ones not at all.
 * @param knownNumber Where the page still has it.
 */
export function usePasscodeSignIn(knownNumber?: string) {
  const { signIn } = useSessionManager();
  const { combinedPasscodeSignInInfo, clearPasscodeSignInSession } = usePasscodeSignInManager();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const dispatch = useAppDispatch();

  const submit = async (passcode: string) => {
    // The app may renew the record after it asked for the passcode.
    await waitForRenewal();
    const info = await readPasscodeSignInInfo();
    if (!info) {
      logger.error(
        'Unexpected empty passcode sign in object; clearing keychain and going to Welcome screen.',
      );
      await clearPasscodeSignInSession();
      return;
    }
    if (isOfAnother(info)) {
      logger.warn('Somebody else has signed in meanwhile');
      leaveSessionToOthers();
      dispatch(customerLeft());
      return;
    }
    logger.info('Attempting to log in with passcode for passcode sign in');
    try {
      await signInByPasscode({ info, passcode, deviceFingerprint });
    } catch (error) {
      if (!isRecordUseless(error)) throw error;
      logger.warn('The passcode is right, but what it opens is no longer accepted');
      await leaveEndedSession();
      return;
    }
    logger.info('Successfully logged in with passcode for passcode sign in');
    await signIn();
  };

  const entry = useThreeTries(submit, knownNumber ?? combinedPasscodeSignInInfo?.phone_number);
  return { ...entry, firstName: combinedPasscodeSignInInfo?.first_name };
}

/** Whether the device has the record of somebody else than the customer whose covered page asks. */
function isOfAnother({ passcode_login_email }: PasscodeSignInInfo): boolean {
  const email = vantuStore.store.getState().session.session?.passcodeUserEmail;
  return email !== undefined && email !== passcode_login_email;
}

/** The boxes for the passcode of whoever comes back. After three wrong ones a code to their phone takes its place. */
function useThreeTries(submit: (passcode: string) => Promise<void>, phoneNumber?: string) {
  const { shouldForceSignOut, incrementFailedAttempts } = usePasscodeSignOutOnFailure();
  const { showDialog } = useSpeedBumpDialog();
  const dispatch = useAppDispatch();
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotCheckedText'),
    // Over a page, what stands below the boxes says enough: the app's dialogs wait for the customer there.
    showError: () =>
      selectIsPageCovered(vantuStore.store.getState()) || dispatch(showNetworkAwareError()),
  });

  const leave = useEffectEvent(() => {
    signInByCode(phoneNumber);
    // What was raised before they left goes with them.
    showDialog({
      header: templateTs1('passcodeSignInEndedHeader'),
      primaryBody: templateTs1('passcodeSignInEndedBody'),
      primaryButton: {},
    });
  });
  useEffect(() => {
    if (shouldForceSignOut) leave();
  }, [shouldForceSignOut]);

  const entry = useDigitsEntry({
    length: PASSCODE_LENGTH,
    submit,
    explain: (error) => {
      if (isSecretRefused(error)) incrementFailedAttempts();
      return explain(error);
    },
  });
  return { ...entry, lockedAccountModal };
}

type Entry = { info: PasscodeSignInInfo; passcode: string; deviceFingerprint?: string };

/** The passcode's token brings the key to the refresh token that the device kept; that one signs in. */
async function signInByPasscode({ info, passcode, deviceFingerprint }: Entry) {
  const token = await loginWithPasscode({
    username: info.passcode_login_email,
    passcode,
    audience: config.AUTH0_KEY_AUDIENCE,
    deviceFingerprint,
  });
  const key = decodeClaims(token.accessToken)[PASSCODE_LOGIN_ENCRYPTION_JWT_KEY];
  if (!key) throw new EncryptionError('The token brings no key for the kept refresh token');
  const { decryptAES } = await import('@/core/encryption/aes');
  const refreshToken = decryptAES(
    { cipher: info.encrypted_refresh_token, iv: info.encryption_iv },
    key,
  );
  const session = await refreshSessionViaToken(refreshToken);
  if (!session) throw new Error('The kept refresh token was renewed meanwhile');
}

/** Whether another try with the same record can't help, however right the passcode is. */
const isRecordUseless = (error: unknown) =>
  error instanceof Auth0SessionEndedError || error instanceof EncryptionError;

const MOST_FAILURES = 3;

/** Counts the refused attempts of one visit to the passcode screen. */
function usePasscodeSignOutOnFailure() {
  const [failedAttempts, setFailedAttempts] = useState(0);
  return {
    shouldForceSignOut: failedAttempts >= MOST_FAILURES,
    incrementFailedAttempts: () => setFailedAttempts((count) => count + 1),
  };
}
