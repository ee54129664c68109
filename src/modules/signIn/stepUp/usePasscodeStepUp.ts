/*
 * Checks a passcode by logging in with it again, this time for an elevated session, and calls
 * `onComplete` once that has succeeded. The digits entry collects and submits, the login call does
 * the checking, and `useSignInRefusal` supplies both the explanation of a failure and the props
 * for the locked-account modal, which the caller has to draw.
 */
import { useDigitsEntry } from '@/components/codeEntry/useDigitsEntry';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { showNetworkAwareError } from '@/core/device/showNetworkAwareError';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PASSCODE_LENGTH } from '../passcode/passcodeLength';
import '../passcode/strings';

/** Gets the signed-in customer a token that allows more, for as long as it lasts. */
export function usePasscodeStepUp(onComplete: () => void) {
  const dispatch = useAppDispatch();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotCheckedText'),
    showError: () => dispatch(showNetworkAwareError()),
  });
  const { input, isSubmitting } = useDigitsEntry({
    length: PASSCODE_LENGTH,
    submit: async (passcode) => {
      // The await matters: a rejection leaves `submit` here, so `onComplete` isn't reached.
      await loginWithPasscodeAndSetSession({ passcode, deviceFingerprint, elevated: true });
      onComplete();
    },
    explain,
  });
  return { input, isSubmitting, lockedAccountModal };
}
