import { ClientError, ErrorType, isClientError } from '@/core/errors/ClientError';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { updateAcceptedTermsAndConditions } from '@/core/onboarding/onboardingSlice';
import { selectProfileUser } from '@/core/profile/profileSelectors';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { useGetDDAApplication } from '@/domain/onboarding/banking/useBankingApplication';
import { usePollForApplicationDecisioning } from '@/domain/onboarding/decisions';
import { useAcceptManyTermsAndConditionsMutation } from '@/domain/onboarding/terms';
import { useReadCheckingTerms } from './checkingTerms';
import { crossSellBankingLogger as logger } from './crossSellLogger';
import { isUnderWay } from './decisionRoutes';
import { useHandleDDANonKYCCrossSellCommand } from './useHandleDDANonKYCCrossSellCommand';

const MISSING_TCS = {
  message: 'Missing Accepted Terms and Conditions.',
  type: ErrorType.AcceptTCs,
};

/**
 * Gives a function that applies for a checking account for someone whose identity is on file, and ends
 * with the decided application. After a lost reply it goes on with the application that arrived.
 */
export function useDDANonKYCCrossSell() {
  const store = useAppStore();
  const findApplication = useGetDDAApplication();
  const awaitDecision = usePollForApplicationDecisioning();
  const acceptTerms = useAcceptCheckingTerms();
  const applyAndAwait = useHandleDDANonKYCCrossSellCommand();

  return async (newMailingAddress?: ApplicationAddress): Promise<OnboardingApplication> => {
    const user_id = selectUserId(store.getState());
    try {
      const found = await findApplication({ userId: user_id });
      if (found && isUnderWay(found)) {
        return (await awaitDecision(found.application_id)).application;
      }
      const start = {
        user_id,
        tcs: await acceptTerms(),
        home_address: selectProfileUser(store.getState())?.home_address,
        mailing_address: newMailingAddress,
        attribution: selectAllUtmsWithValue(store.getState()),
      };
      return await applyAndAwait(start, found);
    } catch (error) {
      const isUnaccepted = isClientError(error) && error.type === ErrorType.AcceptTCs;
      logger.error(
        `Failed to complete DDA non-KYC Cross Sell.${isUnaccepted ? ` ${error.message}` : ''}`,
        { error },
      );
      throw error;
    }
  };
}

/** Gives a function that accepts what the customer's bank asks for, unless that was done before. */
function useAcceptCheckingTerms() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const readTerms = useReadCheckingTerms();
  const [acceptMany] = useAcceptManyTermsAndConditionsMutation();

  return async () => {
    const { termsAndConditions } = await readTerms();
    const before = selectOnboardingState(store.getState()).acceptedTermsAndConditions ?? [];
    const areAccepted = termsAndConditions.every(({ name }) =>
      before.some((accepted) => accepted.name === name),
    );
    if (areAccepted && before.length > 0) return before;
    const { data: accepted = [] } = await acceptMany(termsAndConditions);
    if (accepted.length === 0) throw new ClientError(MISSING_TCS);
    dispatch(updateAcceptedTermsAndConditions(accepted));
    return accepted;
  };
}
