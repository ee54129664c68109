import { IncomeCheckPage } from '@/components/posLoan/prequal/IncomeCheckPage';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { PosLoanApplication } from '@/domain/posLoan/endpoints';
import { useSubmitLoanIncome } from '@/domain/posLoan/inApp/loanSteps';
import { isLate } from '@/domain/posLoan/inApp/useAwaitLoan';
import { posLoanApplicationApi } from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { useDecisionWave } from '../useDecisionWave';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

export function PosLoanPrequalIncomeCheckScreen() {
  const dispatch = useAppDispatch();
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const submitIncome = useSubmitLoanIncome();
  const untilDecided = useDecisionWave();
  const { open } = useNextPosLoanPage();
  const runAlone = useOneAtATime();

  const send = async (income: number): Promise<PosLoanApplication> => {
    const posLoanId = getPosLoanId() ?? '';
    await submitIncome(posLoanId, income).catch((error) => {
      // The lender has the answer, however long it thinks about it.
      if (!isLate(error)) throw error;
    });
    // Nobody is asked twice because of what was read before.
    dispatch(
      posLoanApplicationApi.util.updateQueryData('getPosLoan', { posLoanId }, (known) => {
        known.application.state = 'PROCESSING';
      }),
    );
    return { application_id: posLoanId, state: 'PROCESSING' };
  };
  return (
    <IncomeCheckPage
      onContinue={(income) => runAlone(() => untilDecided(() => send(income)))}
      onLearnMore={() => open({ name: 'PosLoanIncomeCheckLearnMoreScreen' })}
    />
  );
}
