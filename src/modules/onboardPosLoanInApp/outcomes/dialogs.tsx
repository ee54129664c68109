import { useNavigation } from '@react-navigation/native';
import {
  LeaveLoanDialog,
  LoanExpiredDialog,
  OtherNumberDialog,
} from '@/components/posLoan/ending/LoanDialogs';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useHasOnlyToSubmit } from '@/domain/onboarding/useHasOnlyToSubmit';
import { selectInAppLoanHeld } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { useLeaveLoan } from '../useLeaveLoan';

export function PosLoanExitSpeedbumpModal() {
  const leave = useLeaveLoan();
  const hasOnlyToSubmit = useHasOnlyToSubmit();
  return (
    <LeaveLoanDialog
      held={useAppSelector(selectInAppLoanHeld)}
      onLeave={() =>
        leave(hasOnlyToSubmit ? { manualStatus: 'APPLICATION_INCOMPLETE' } : undefined)
      }
    />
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
