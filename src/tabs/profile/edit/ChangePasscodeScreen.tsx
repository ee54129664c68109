import { useEffect, useEffectEvent, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { PasscodeChoicePage } from '@/components/codeEntry/passcode/PasscodeChoicePage';
import { usePasscodeChoice } from '@/components/codeEntry/passcode/usePasscodeChoice';
import { isAuthStepUpPasscodeApiError } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandSetPasscodeMutation } from '@/domain/authUser/authUserCommands';
import { useProfileNavigation } from '../useProfileNavigation';
import './strings';

/** Nobody is locked out by a new passcode. */
const UNLOCKED = { isVisible: false, onClosePress: () => {} };

export function ChangePasscodeScreen() {
  const [proofs, setProofs] = useState(0);
  const choice = useChangePasscode({ onProven: () => setProofs((count) => count + 1) });
  // The dialog for the current passcode took the cursor along; new boxes get it anew.
  return <PasscodeChoicePage key={proofs} choice={choice} lockedAccountModal={UNLOCKED} />;
}

const logger = baseLogger.extend('Change Passcode');

/** The current passcode, then the new one twice. */
function useChangePasscode({ onProven }: { onProven: () => void }) {
  const [setPasscode] = useAuthenticationCommandSetPasscodeMutation();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const { showStepUpModal } = useAuthStepUp();
  const navigation = useProfileNavigation();
  const toast = useToast();

  const askForCurrent = () =>
    showStepUpModal({
      title: templateTs1('changePasscodeEnterCurrent'),
      onComplete: onProven,
      onExit: navigation.goBack,
    });
  const start = useEffectEvent(askForCurrent);
  // Whoever goes back at once isn't asked any more.
  useEffect(() => start(), []);

  return usePasscodeChoice({
    save: async (passcode) => {
      const { auth_properties } = await setPasscode({ passcode }).unwrap();
      // The record with which the customer returns must open with the new passcode.
      await loginWithPasscodeAndSetSession({
        passcode,
        username: auth_properties.username,
        deviceFingerprint,
      }).catch((error) => logger.error('Unable to sign in with the new passcode', { error }));
      navigation.goBack();
      toast.show({ header: templateTs1('passcodeUpdated'), product: 'Brand' });
    },
    explain: (error) => {
      if (isAuthStepUpPasscodeApiError(error)) {
        askForCurrent();
        return { text: templateTs1('changePasscodeStepUpEnded') };
      }
      logger.error('Unable to change the passcode', { error });
      return { text: templateTs1('passcodeNotSavedText') };
    },
  });
}
