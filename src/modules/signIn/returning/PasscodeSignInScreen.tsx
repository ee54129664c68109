import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { QuestionPage } from '@/components/QuestionPage';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { usePasscodeSignInManager } from '@/core/signIn/PasscodeSignInManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { signInByCode } from '../signInByCode';
import { useSupportSignIn } from '../support/useSupportSignIn';
import { usePasscodeSignIn } from './usePasscodeSignIn';
import './strings';

/** Greets a customer who comes back, and asks for the passcode alone. */
export function PasscodeSignInScreen() {
  const { firstName, input, isSubmitting, lockedAccountModal } = usePasscodeSignIn();
  return (
    <QuestionPage
      title={
        firstName
          ? templateTs1('passcodeSignInTitle', { firstName })
          : templateTs1('passcodeSignInTitleNoName')
      }
      subtitle={templateTs1('passcodeSignInSubtitle')}
    >
      <DigitsEntry
        input={input}
        isSubmitting={isSubmitting}
        lockedAccountModal={lockedAccountModal}
        dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
        tooltip={templateTs1('passcodeForgotText')}
        tooltipLink={templateTs1('passcodeResetText')}
        onTooltipLinkPress={useHelpWithPasscode()}
        testID="passcode-input"
      />
    </QuestionPage>
  );
}

/** A forgotten passcode can be chosen anew once a code has told who the customer is; else support helps. */
function useHelpWithPasscode() {
  const { showDialog } = useSpeedBumpDialog();
  const { phone_number: phoneNumber, email } =
    usePasscodeSignInManager().combinedPasscodeSignInInfo ?? {};
  const startSupportSignIn = useSupportSignIn();
  return () =>
    showDialog({
      icon: 'GenericShieldLock',
      header: templateTs1('passcodeSignInResetHeader'),
      primaryBody: templateTs1('passcodeSignInResetBody'),
      primaryButton: {
        text: templateTs1('passcodeSignInResetButton'),
        analytics: ['PasscodeSignInResetButton'],
        onPress: () => signInByCode(phoneNumber),
      },
      secondaryButton: {
        text: templateTs1('contactSupport'),
        analytics: ['PasscodeSignInSupportButton'],
        onPress: () => void startSupportSignIn({ phoneNumber, email }),
      },
    });
}
