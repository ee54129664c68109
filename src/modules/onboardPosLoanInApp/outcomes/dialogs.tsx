import { useNavigation } from '@react-navigation/native';
import {
  LeaveLoanDialog,
  LoanExpiredDialog,
  OtherNumberDialog,
} from '@/components/posLoan/ending/LoanDialogs';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { isApplicationReadyToSubmit } from '@/domain/onboarding/readiness';
import { useHasLoan, useLeaveLoan } from '../useLeaveLoan';

export function PosLoanExitSpeedbumpModal() {
  const leave = useLeaveLoan();
  const hasToldAll = useHasToldAll();
  return (
    <LeaveLoanDialog
      hasLoan={useHasLoan()}
      onLeave={() => leave(hasToldAll ? { manualStatus: 'APPLICATION_INCOMPLETE' } : undefined)}
    />
  );
}

/** The shop is told apart who leaves with nothing to do but to send the application. */
function useHasToldAll() {
  const isTold = useBooleanFlag('pos-loan-exit-events-v2') ?? false;
  const application = useAppSelector(selectApplication);
  return (
    isTold &&
    application !== undefined &&
    application.status !== 'APPLICATION_SUBMITTED' &&
    isApplicationReadyToSubmit(application)
  );
}

export function PosLoanOnboardingSessionExpiredModal() {
  const leave = useLeaveLoan();
  return <LoanExpiredDialog onLeave={() => leave()} />;
}

export function PosLoanOnboardingUnassociatedUserModal() {
  const navigation = useNavigation();
  const leave = useLeaveLoan();
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  return (
    <OtherNumberDialog
      onClose={() =>
        isSignedIn
          ? leave()
          : openOnboardingRoute(navigation, {
              name: 'StartPhonePasswordlessOnboardingScreen',
              params: { phoneNumber: '' },
            })
      }
    />
  );
}
