import { LeaveLoanDialog } from '@/components/posLoan/ending/LoanDialogs';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { isPosLoanProfileReadyToSubmit } from '@/domain/posLoan/applicationsProfile';
import type { PosLoanState } from '@/domain/posLoan/endpoints';
import {
  selectLoanHeld,
  selectPosLoanApplicationsProfile,
  selectPosLoanStatusV2,
} from '@/domain/posLoan/posLoanSelectors';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';

export function PosLoanExitSpeedbumpModal() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const hasToldAll = useHasToldAll();
  return (
    <LeaveLoanDialog
      held={useAppSelector(selectLoanHeld)}
      onLeave={() => exitOnboarding(hasToldAll ? { manualStatus: 'APPLICATION_INCOMPLETE' } : {})}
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
