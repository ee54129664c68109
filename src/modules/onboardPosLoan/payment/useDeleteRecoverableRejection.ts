import { useLazySelector } from '@/core/store/hooks';
import { useDeleteRecoverableRejectionMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';

/**
 * Gives a function that has the lender forget a card that was refused, so that something else can pay. Whoever
 * calls it goes on however that ends: a refusal that still stands is told when the loan is accepted.
 */
export function useDeleteRecoverableRejection() {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const [deleteRejection] = useDeleteRecoverableRejectionMutation();
  return async () => {
    const posLoanId = getPosLoanId();
    if (!posLoanId) return;
    const { error } = await deleteRejection({ posLoanId });
    if (error) {
      posLoanOnboardingLogger.error(
        'Pay Later Onboarding - Failure - Error deleting recoverable rejection',
        { err: error },
      );
    }
  };
}
