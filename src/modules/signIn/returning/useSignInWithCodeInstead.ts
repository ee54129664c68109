import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { usePasscodeSignInManager } from '@/core/managers/usePasscodeSignInManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** A forgotten passcode can be chosen anew once a code has told who the customer is. */
export function useSignInWithCodeInstead() {
  const { showDialog } = useSpeedBumpDialog();
  const { clearPasscodeSignInSession } = usePasscodeSignInManager();
  return () =>
    showDialog({
      icon: 'GenericShieldLock',
      header: templateTs1('passcodeSignInResetHeader'),
      primaryBody: templateTs1('passcodeSignInResetBody'),
      primaryButton: {
        text: templateTs1('passcodeSignInResetButton'),
        analytics: ['PasscodeSignInResetButton'],
        onPress: () => void clearPasscodeSignInSession(),
      },
      secondaryButton: { text: templateTs1('cancel'), onPress: () => {} },
    });
}
