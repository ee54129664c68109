import { useEffect, useEffectEvent, useRef } from 'react';
import { useDigitsEntry } from '@/components/codeEntry/useDigitsEntry';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { showNetworkAwareError } from '@/core/device/showNetworkAwareError';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { baseLogger } from '@/core/logger/baseLogger';
import { usePasscodeSignInManager } from '@/core/managers/usePasscodeSignInManager';
import { useSessionManager } from '@/core/managers/useSessionManager';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PASSCODE_LENGTH } from '../passcode/passcodeLength';
import { signInByPasscode } from './signInByPasscode';
import { usePasscodeSignOutOnFailure } from './usePasscodeSignOutOnFailure';
import '../passcode/strings';
import './strings';

const logger = baseLogger.extend('PASSCODE_SIGN_IN Screen');

/** Lets a returning customer in with the passcode alone, or after three failures not at all. */
export function usePasscodeSignIn() {
  const { signIn } = useSessionManager();
  const { combinedPasscodeSignInInfo, clearPasscodeSignInSession } = usePasscodeSignInManager();
  const { shouldForceSignOut, incrementFailedAttempts } = usePasscodeSignOutOnFailure();
  const { showDialog } = useSpeedBumpDialog();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const dispatch = useAppDispatch();
  const hasErrorModal = useRef(false);
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotCheckedText'),
    showError: () => {
      hasErrorModal.current = true;
      void dispatch(showNetworkAwareError());
    },
  });

  const submit = async (passcode: string) => {
    if (!combinedPasscodeSignInInfo) {
      logger.error(
        'Unexpected empty passcode sign in object; clearing keychain and going to Welcome screen.',
      );
      await clearPasscodeSignInSession();
      return;
    }
    logger.info('Attempting to log in with passcode for passcode sign in');
    await signInByPasscode({ info: combinedPasscodeSignInInfo, passcode, deviceFingerprint });
    logger.info('Successfully logged in with passcode for passcode sign in');
    await signIn();
  };

  const leave = useEffectEvent(() => {
    if (!hasErrorModal.current) {
      showDialog({
        header: templateTs1('passcodeSignInEndedHeader'),
        primaryBody: templateTs1('passcodeSignInEndedBody'),
        primaryButton: {},
      });
    }
    void clearPasscodeSignInSession();
  });
  useEffect(() => {
    if (shouldForceSignOut) leave();
  }, [shouldForceSignOut]);

  const entry = useDigitsEntry({
    length: PASSCODE_LENGTH,
    submit,
    explain: (error) => {
      hasErrorModal.current = false;
      incrementFailedAttempts();
      return explain(error);
    },
  });
  return { ...entry, lockedAccountModal, firstName: combinedPasscodeSignInInfo?.first_name };
}
