import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthUserPhoneNumber } from '@/domain/authUser/authUserQueries';
import { isIframe } from '@/platform/os';
import { signInByCode } from '../signInByCode';
import './strings';
import '@/components/codeEntry/passcode/strings';

/**
 * Says under the boxes how to get a new passcode, which only whoever signs in can choose. Nobody is led out of
 * a sign-up or a partner's page for it.
 * @param knownNumber Where the customer's can't be asked for.
 */
export function useForgottenPasscode(knownNumber?: string) {
  const { isSessionActive } = useSessionManager();
  const { phoneNumber } = useAuthUserPhoneNumber();
  const { showDialog } = useSpeedBumpDialog();
  if (!isSessionActive || isIframe()) return undefined;
  return {
    tooltip: templateTs1('passcodeForgotText'),
    tooltipLink: templateTs1('passcodeResetText'),
    onTooltipLinkPress: () =>
      showDialog({
        icon: 'GenericShieldLock',
        header: templateTs1('passcodeResetText'),
        primaryBody: templateTs1('passcodeStepUpForgotBody'),
        primaryButton: {
          text: templateTs1('passcodeStepUpForgotButton'),
          analytics: ['PasscodeStepUpForgotButton'],
          onPress: () => signInByCode(phoneNumber ?? knownNumber),
        },
        secondaryButton: { text: templateTs1('cancel'), onPress: () => {} },
      }),
  };
}
