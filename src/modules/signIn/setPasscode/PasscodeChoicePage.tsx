import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import type { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import type { usePasscodeChoice } from './usePasscodeChoice';
import './strings';

type Props = Pick<ReturnType<typeof useSignInRefusal>, 'lockedAccountModal'> & {
  choice: ReturnType<typeof usePasscodeChoice>;
};

export function PasscodeChoicePage({ choice, lockedAccountModal }: Props) {
  const { step, input, isSubmitting } = choice;
  const { uiProduct } = useGetProduct();
  const texts =
    step === 'NEW'
      ? { title: templateTs1('setPasscodeTitle'), subtitle: templateTs1('setPasscodeSubtitle') }
      : {
          title: templateTs1('setPasscodeConfirmTitle'),
          subtitle: templateTs1('setPasscodeConfirmSubtitle'),
        };
  return (
    <SignInPage {...texts}>
      <DigitsEntry
        key={step}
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
