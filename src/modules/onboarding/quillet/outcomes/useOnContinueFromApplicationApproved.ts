import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { isIframe } from '@/platform/os';
import { useEnterApp } from '../../outcomes/useEnterApp';

/** In the desk's own page the visit ends here; elsewhere the customer chooses a passcode for the app. */
export function useOnContinueFromApplicationApproved() {
  const dispatch = useAppDispatch();
  const { exitOnboarding } = useExitOnboarding();
  const { enterApp } = useEnterApp({
    product: 'vantu_banking',
    flow: 'desk',
    onEntered: () => dispatch(clearOnboardingState()),
  });
  return () => (isIframe() ? exitOnboarding({ manualStatus: 'APPROVED' }) : enterApp());
}
