import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePasscodeSignIn } from './usePasscodeSignIn';
import { useSignInWithCodeInstead } from './useSignInWithCodeInstead';

/** Greets a customer who comes back, and asks for the passcode alone. */
export function PasscodeSignInScreen() {
  const { firstName, input, isSubmitting, lockedAccountModal } = usePasscodeSignIn();
  return (
    <SignInPage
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
        onTooltipLinkPress={useSignInWithCodeInstead()}
        testID="passcode-input"
      />
    </SignInPage>
  );
}
