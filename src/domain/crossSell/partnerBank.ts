import { isUserPartnerBankAlreadyAssignedAPIError } from '@/core/api/apiErrorPredicates';
import {
  selectIsCreditInsightsUser,
  selectIsLoansUser,
} from '@/core/enrollments/enrollmentSelectors';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { updateDDAPartnerBank } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useLazyGetDDAPartnerBankQuery } from '@/domain/onboarding/applicationsApi';
import { useAssignDDAPartnerBankMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { crossSellBankingLogger as logger } from './crossSellLogger';

/**
 * Gives a function that has the bank chosen which will hold the customer's account. That is done once
 * for each customer: whoever has a bank keeps it. Without an answer it has told the customer so.
 */
export function useAssignPartnerBank() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [assign] = useAssignDDAPartnerBankMutation();
  const [read] = useLazyGetDDAPartnerBankQuery();

  const readAssigned = async (user_id: string, metadata: object) => {
    try {
      return await read({ user_id }).unwrap();
    } catch (error) {
      logger.error('Error fetching partner bank to user', { error, metadata });
      return undefined;
    }
  };

  return async (): Promise<string | undefined> => {
    const state = store.getState();
    const user_id = selectUserId(state);
    const metadata = {
      is_loans_user: selectIsLoansUser(state),
      is_credit_insights_user: selectIsCreditInsightsUser(state),
    };
    const reply = await assign({ user_id, application_lead_partner: selectPartner(state) });
    const assigned =
      reply.data ??
      (isUserPartnerBankAlreadyAssignedAPIError(reply.error)
        ? await readAssigned(user_id, metadata)
        : undefined);
    if (assigned) {
      dispatch(updateDDAPartnerBank(assigned.partner_bank));
      return assigned.partner_bank;
    }
    logger.error('Error assigning partner bank to user', { error: reply.error, metadata });
    dispatch(showErrorModal());
    return undefined;
  };
}
