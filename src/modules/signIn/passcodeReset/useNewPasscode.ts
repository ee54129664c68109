import { useRef } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { showErrorModal } from '@/core/app/appSlice';
import { loginWithPasscode } from '@/core/auth/loginWithPasscode';
import { useAuthenticationCommandResetPasscodeMutation } from '@/core/authUser/passcodeResetCommands';
import { baseLogger } from '@/core/logger/baseLogger';
import { setSession } from '@/core/session/setSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../hooks/useRouteByUserStatus';
import { usePasscodeChoice } from '../setPasscode/usePasscodeChoice';
import './strings';
import '../passcode/strings';

const logger = baseLogger.extend('Passcode Reset');

/** Takes the new passcode in exchange for the token, and signs in with it. */
export function useNewPasscode(resetToken: string) {
  // The token is spent by then, so only the signing in can be tried again.
  const saved = useRef<{ passcode: string; username: string }>(undefined);
  const [resetPasscode] = useAuthenticationCommandResetPasscodeMutation();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const dispatch = useAppDispatch();
  const toast = useToast();
  const routeByUserStatus = useRouteByUserStatus({ logger, done: 'passcode set' });
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotSavedText'),
    showError: () => dispatch(showErrorModal()),
  });

  const reset = async (passcode: string) => {
    const reply = await resetPasscode({ reset_token: resetToken, passcode }).unwrap();
    toast.show({ header: templateTs1('passcodeResetDoneToast') });
    return { passcode, username: reply.auth_properties.username };
  };

  const choice = usePasscodeChoice({
    save: async (passcode) => {
      if (saved.current?.passcode !== passcode) saved.current = await reset(passcode);
      const token = await loginWithPasscode({ ...saved.current, deviceFingerprint });
      await routeByUserStatus(await setSession(token, token.refreshToken));
    },
    explain: (error) => {
      logger.error('Unable to choose a new passcode', { error });
      return explain(error);
    },
  });
  return { choice, lockedAccountModal };
}
