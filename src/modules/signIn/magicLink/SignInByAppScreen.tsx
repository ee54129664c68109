import { SignInByAppPage } from '@/components/onboarding/auth/SignInByAppPage';
import { selectPartner, selectTamloEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import './strings';

/** Takes the place of the page that says where the link went. */
export function SignInByAppScreen() {
  const { exitOnboarding } = useExitOnboarding({ partner: useAppSelector(selectPartner) });
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  const isPaying = useAppSelector(selectTamloEntryPoint) === 'ecom' && !isCrewline;
  return (
    <SignInByAppPage
      note={isPaying ? templateTs1('signInByAppNotCharged') : undefined}
      onLeave={() => exitOnboarding()}
    />
  );
}
