import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { Applicant } from '@/domain/onboarding/answers/useSaveApplicant';
import { NotSavedError } from '@/domain/onboarding/onboardingErrors';
import { explainUnsent } from '@/domain/onboarding/submission/applicationInDoubt';
import { useJoinWallet } from '@/domain/onboarding/wallet/useJoinWallet';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';

/** Gives a function that saves who the shopper is, and applies. A failure leaves them where they are. */
export function useApplyInCheckout({ isThroughHalden = false } = {}) {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const join = useJoinWallet({
    passcodeScreen: 'WalletEcomOnboardingSetPasscodeScreen',
    isThroughHalden,
  });

  return async (applicant: Applicant) => {
    try {
      await join(applicant);
    } catch (err) {
      void track('EcomTamloApply', { status: 'fail' });
      logger.error('Error saving profile user or submitting application', { err });
      dispatch(showErrorModal(explainUnsent(err)));
      if (err instanceof NotSavedError) return err.fields;
    }
  };
}
