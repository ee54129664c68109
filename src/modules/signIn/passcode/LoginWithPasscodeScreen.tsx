import { templateTs1 } from '@/core/strings/templateTs1';
import { DigitsEntry } from '../components/DigitsEntry';
import { SignInPage } from '../components/SignInPage';
import { useGetProduct } from '../hooks/useGetProduct';
import { usePasscodeLogin } from './usePasscodeLogin';
import './strings';

export function LoginWithPasscodeScreen() {
  const { input, isSubmitting, lockedAccountModal } = usePasscodeLogin();
  const { uiProduct } = useGetProduct();
  return (
    <SignInPage
      title={templateTs1('loginWithPasscodeTitle')}
      subtitle={templateTs1('loginWithPasscodeSubtitle')}
    >
      <DigitsEntry
        input={input}
        isSubmitting={isSubmitting}
        lockedAccountModal={lockedAccountModal}
        dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
        product={uiProduct}
        testID="passcode-input"
      />
    </SignInPage>
  );
}
