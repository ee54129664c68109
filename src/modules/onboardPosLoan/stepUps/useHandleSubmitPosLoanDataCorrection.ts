import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { PosLoanApplicant } from '@/domain/posLoan/endpoints';
import { keepAnswers } from '@/domain/posLoan/posLoanApplicationApi';
import { useSubmitPosLoanDataCorrectionMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  type PosLoanReviewForm,
  toPosLoanApplicant,
  usePosLoanOnboardingApplicationReviewFormData,
} from '@/domain/posLoan/posLoanReviewForm';
import { useDecisionWave } from '../useDecisionWave';

/** Gives a function that sends the lender corrected details, and leads on by what it decides. */
export function useHandleSubmitPosLoanDataCorrection() {
  const { state: known } = usePosLoanOnboardingApplicationReviewFormData();
  const dispatch = useAppDispatch();
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const [submit] = useSubmitPosLoanDataCorrectionMutation();
  const untilDecided = useDecisionWave();
  const { startTimeTracking } = useTimeTracker();

  const send = async (applicant: PosLoanApplicant) => {
    const posLoanId = getPosLoanId() ?? '';
    const { application } = await submit({ posLoanId, applicant }).unwrap().catch(noted);
    logger.info('Pay Later Onboarding - Success - Data Correction Application submission');
    // What the lender still wants corrected it has said itself.
    if (application.state !== 'DATA_CORRECTION_STEPUP') {
      const { address, ssn, previous_address: _, ...answers } = applicant;
      dispatch(keepAnswers({ posLoanId }, { ...answers, address, last_four_ssn: ssn.slice(-4) }));
      logger.info('Pay Later Onboarding - Success - Update pos loan applications profile cache');
    }
    return application;
  };

  return (form: PosLoanReviewForm) => {
    startTimeTracking('Submit', { eventContext: 'Pay Later Onboarding' });
    return untilDecided(() => send(toPosLoanApplicant(form, known)));
  };
}

function noted(error: unknown): never {
  logger.error(
    'Pay Later Onboarding - Failure - Data Correction Application submission general error',
    { error },
  );
  throw error;
}
