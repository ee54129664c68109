import { StackActions, useNavigation } from '@react-navigation/native';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPosLoanProfileReadyToSubmit } from '@/domain/posLoan/applicationsProfile';
import type { PosLoanState } from '@/domain/posLoan/endpoints';
import {
  selectPosLoanApplicationsProfile,
  selectPosLoanStatusV2,
} from '@/domain/posLoan/posLoanSelectors';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import '@/components/onboarding/strings';
import '../strings';

/** Asks whoever closes the application whether they mean it. */
export function PosLoanExitSpeedbumpModal() {
  const navigation = useNavigation();
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const hasLoan = useAppSelector(selectPosLoanStatusV2) === 'ACCEPTED';
  const hasToldAll = useHasToldAll();
  return (
    <SpeedBumpModal
      isVisible
      product="Loans"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={templateTs1(hasLoan ? 'posLoanExitWithLoanText' : 'posLoanExitWithoutLoanText')}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={() =>
        void exitOnboarding(hasToldAll ? { manualStatus: 'APPLICATION_INCOMPLETE' } : {})
      }
      onSecondaryPress={() => navigation.dispatch(StackActions.pop())}
      testID="onboarding-exit-speedbump"
    />
  );
}

const DECIDED: PosLoanState[] = ['APPROVED', 'DECLINED', 'ACCEPTED'];

/** The partner is told apart who leaves with nothing but the decision outstanding. */
function useHasToldAll(): boolean {
  const isTold = useBooleanFlag('pos-loan-exit-events-v2') ?? false;
  const state = useAppSelector(selectPosLoanStatusV2);
  const profile = useAppSelector(selectPosLoanApplicationsProfile);
  const isUndecided = state !== undefined && !DECIDED.includes(state);
  return isTold && isUndecided && Boolean(profile && isPosLoanProfileReadyToSubmit(profile));
}
