import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import type { Trigger } from './isUserOnboarding';

/** Whether a pay-later loan was started for this customer, as far as the back end denies it. */
export async function isAssociatedPosLoanUserStatus({
  triggerGetPosLoan,
  posLoanId,
}: {
  triggerGetPosLoan: Trigger<{ posLoanId: string }, unknown>;
  posLoanId: string;
}): Promise<boolean> {
  try {
    await triggerGetPosLoan({ posLoanId }).unwrap();
    return true;
  } catch (error) {
    return !isPosLoanOnboardingForbiddenUserError(error);
  }
}
