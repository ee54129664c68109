import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import type { AcceptPosLoanBody } from '@/domain/posLoan/endpoints';
import { determinePosLoanOnboardingCardDeclinedNextScreen } from '@/domain/posLoan/nextPosLoanRoute';
import { useAcceptPosLoanMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectHasRecoverableRejection } from '@/domain/posLoan/posLoanSelectors';
import { useDeleteRecoverableRejection } from '../payment/useDeleteRecoverableRejection';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

/** Takes the loan, once however often it is pressed, and goes on with what became of it. */
export function useAcceptPosLoanOffer() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const hasRejection = useLazySelector(selectHasRecoverableRejection);
  const deleteRejection = useDeleteRecoverableRejection();
  const [acceptPosLoan, { isLoading }] = useAcceptPosLoanMutation();
  const { open, openNext, openError } = useNextPosLoanPage();
  const runAlone = useOneAtATime();

  const send = async (body: AcceptPosLoanBody) => {
    // The lender takes nothing else as long as a refused card stands in its books.
    if (hasRejection()) await deleteRejection();
    const reply = await acceptPosLoan({ posLoanId, ...body })
      .unwrap()
      .catch((error) => {
        const message =
          'Pay Later Onboarding - Failure - Failed to accept pos loan with unknown error';
        logger.error(message, { error, pos_loan_id: posLoanId });
        throw error;
      });
    if (!reply.application) return open(determinePosLoanOnboardingCardDeclinedNextScreen(reply));
    const { state } = reply.application;
    logger.info(
      `Pay Later Onboarding - Success - Application ${state === 'ACCEPTED' ? '' : 'not '}accepted`,
      { posLoanId, state },
    );
    await openNext(reply.application, 'alone');
  };
  return {
    accept: (body: AcceptPosLoanBody) =>
      runAlone(() => send(body).catch((error) => openError('Application submission', error))),
    isAccepting: isLoading,
  };
}
