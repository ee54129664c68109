import { StackActions, useNavigation } from '@react-navigation/native';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPosLoanProfileReadyToSubmit } from '@/domain/posLoan/applicationsProfile';
import { selectIsFromPosLoanCheckoutReadyScreenV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectPosLoanApplicationSelectedOfferV2,
  selectPosLoanApplicationsProfile,
  selectPosLoanStatusV2,
} from '@/domain/posLoan/posLoanSelectors';
import {
  approvedWith,
  usePosLoanExitOnboardingV2,
} from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import '@/components/onboarding/strings';

/** Asks whoever closes the application whether they mean it. */
export function PosLoanExitSpeedbumpModal() {
  const navigation = useNavigation();
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const hasLoan = useAppSelector(selectIsFromPosLoanCheckoutReadyScreenV2);
  const offer = useAppSelector(selectPosLoanApplicationSelectedOfferV2);
  const hasToldAll = useHasToldAll();

  const leave = () => {
    if (hasLoan) return exitOnboarding(approvedWith(offer));
    return exitOnboarding(hasToldAll ? { manualStatus: 'APPLICATION_INCOMPLETE' } : {});
  };
  return (
    <SpeedBumpModal
      isVisible
      product="Loans"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={() => void leave()}
      onSecondaryPress={() => navigation.dispatch(StackActions.pop())}
      testID="onboarding-exit-speedbump"
    />
  );
}

/** The partner is told apart who leaves with nothing but the decision outstanding. */
function useHasToldAll(): boolean {
  const isTold = useBooleanFlag('pos-loan-exit-events-v2') ?? false;
  const state = useAppSelector(selectPosLoanStatusV2);
  const profile = useAppSelector(selectPosLoanApplicationsProfile);
  const isUndecided = state !== undefined && state !== 'APPROVED' && state !== 'DECLINED';
  return isTold && isUndecided && Boolean(profile && isPosLoanProfileReadyToSubmit(profile));
}
