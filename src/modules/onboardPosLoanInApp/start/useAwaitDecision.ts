import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger, type Logger } from '@/core/logger/baseLogger';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainUndecided, failedToSend } from '@/domain/onboarding/submission/applicationInDoubt';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { isLate } from '@/domain/posLoan/inApp/useAwaitLoan';
import { useNextLoanPage } from '../useNextLoanPage';
import './strings';

const loanLogger = baseLogger.extend('Pos Loan Onboarding');

type Options = { sendingText?: string; logger?: Logger };

/** Gives a function that sends the lender what it decides by, once, and leads on by the decision. */
export function useAwaitDecision({ sendingText, logger = loanLogger }: Options = {}) {
  const dispatch = useAppDispatch();
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const { openNext } = useNextLoanPage();
  const runAlone = useOneAtATime();

  // The lender was asked: another press waits on, and sends nothing once more.
  const tellToWait = () => {
    const subheaderText = templateTs1('posLoanStartLateText');
    dispatch(showErrorModal({ ...explainUndecided(), subheaderText, product: 'Loans' }));
  };
  const cover = useSubmissionWave({
    logger,
    color: 'productLoansPrimary',
    product: 'Loans',
    sendingText,
    onTimedOut: tellToWait,
  });

  const ask = async (send: (posLoanId: string) => Promise<PosLoan>) => {
    try {
      const loan = await send(getPosLoanId() ?? '');
      return { isApproved: loan.state === 'APPROVED', goOn: () => openNext(loan) };
    } catch (error) {
      return isLate(error) ? { goOn: tellToWait } : failedToSend(error);
    }
  };
  return (send: (posLoanId: string) => Promise<PosLoan>) => runAlone(() => cover(() => ask(send)));
}
