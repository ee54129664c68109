import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { Applicant } from '@/domain/onboarding/answers/useSaveApplicant';
import { NotSavedError } from '@/domain/onboarding/onboardingErrors';
import { explainUnsent } from '@/domain/onboarding/submission/applicationInDoubt';
import { useJoinWallet } from '@/domain/onboarding/wallet/useJoinWallet';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';

/**
 * Gives a function that applies and leads on. A failure leaves the customer where they are; it answers
 * what wasn't saved.
 */
export function useApply() {
  const dispatch = useAppDispatch();
  const join = useJoinWallet({ passcodeScreen: 'WalletOnboardingSetPasscodeScreenV2' });
  return async (applicant?: Applicant) => {
    try {
      await join(applicant);
    } catch (error) {
      logger.error('Application submission failed', { error });
      dispatch(showErrorModal(explainUnsent(error)));
      if (error instanceof NotSavedError) return error.fields;
    }
  };
}
