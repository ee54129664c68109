import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { PasscodeChoicePage } from '@/components/codeEntry/passcode/PasscodeChoicePage';
import { PasscodeLoginPage } from '@/components/codeEntry/passcode/PasscodeLoginPage';
import { use2StepSetAuth0PasscodeForm } from '@/components/codeEntry/passcode/use2StepSetAuth0PasscodeForm';
import { ProveEmailPage } from '@/components/codeEntry/proveEmail/ProveEmailPage';
import { VerifyTaxIdPage } from '@/components/codeEntry/taxId/VerifyTaxIdPage';
import { SignInByAppPage } from '@/components/onboarding/auth/SignInByAppPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

/** For shoppers who have an account: more than the code proves that it is theirs. */

const LOOK = { product: 'Loans', backgroundColor: 'backgroundSecondary' } as const;

function useStartApplication() {
  const { open } = useNextPosLoanPage();
  return async () => open({ name: 'PosLoanOnboardingStartApplicationScreen' });
}

export const PosLoanOnboardingVerifySSNScreen = () => (
  <VerifyTaxIdPage
    {...LOOK}
    title={templateTs1('onboardingExistingProfileTitleWithoutName')}
    subtitle={templateTs1('onboardExistingAuthProfileVerifySSNSubtitle')}
    onSignedIn={useStartApplication()}
    noteFailure={(error) =>
      logger.error('Error encountered while trying submit Tax Id last four', { error })
    }
    testID="pos-loan-onboarding-verify-ssn"
  />
);

export function PosLoanOnboardingEnterPasscodeScreen() {
  const { navigate } = useNavigation<NavigationProp<PosLoanOnboardingScreens>>();
  return (
    <PasscodeLoginPage
      {...LOOK}
      title={templateTs1('onboardingExistingProfileTitleWithoutName')}
      subtitle={templateTs1('onboardExistingAuthProfilePasscodeSubtitle')}
      onSignedIn={useStartApplication()}
      forgotText={templateTs1('posLoanOnboardingPasscodeForgotText')}
      onSupportPress={() =>
        navigate('PosLoanOnboardingSupportChatAuthScreen', { origin: 'PAY_LATER_ONBOARDING' })
      }
      testID="pos-loan-onboarding-enter-passcode"
    />
  );
}

export function PosLoanOnboardingProveEmailScreen() {
  const { open } = useNextPosLoanPage();
  return (
    <ProveEmailPage
      {...LOOK}
      onProven={() => open({ name: 'PosLoanOnboardingSetPasscodeScreen' })}
    />
  );
}

export function PosLoanOnboardingSignInByAppScreen() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  return (
    <SignInByAppPage
      note={templateTs1('posLoanOnboardingSignInByAppNote')}
      onLeave={() => exitOnboarding()}
    />
  );
}

export function PosLoanOnboardingSetPasscodeScreen() {
  const { openError } = useNextPosLoanPage();
  const form = use2StepSetAuth0PasscodeForm({
    onSuccess: useStartApplication(),
    onError: () => openError(undefined, 'Failed to claim the account'),
  });
  return <PasscodeChoicePage {...form} backgroundColor={LOOK.backgroundColor} />;
}
