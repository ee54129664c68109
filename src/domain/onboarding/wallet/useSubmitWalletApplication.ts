import { baseLogger } from '@/core/logger/baseLogger';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { type Applicant, useSaveApplicant } from '../answers/useSaveApplicant';
import type { CHECKOUT_CHANNEL } from '../endpoints';
import { useSubmitTamloApplyMutation } from '../onboardingCommandsApi';
import { failedToSend } from '../submission/applicationInDoubt';

type WalletApplication = Applicant & {
  channel: typeof CHECKOUT_CHANNEL | 'TAMLO_ORGANIC';
  /** A restricted profile can't be changed, and applies as it is. */
  shouldUpdatePII: boolean;
};

const logger = baseLogger.extend('WalletOnboarding');

/** Gives a function that saves who applies for the wallet, applies, and answers the application's status. */
export function useSubmitWalletApplication() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const getAttribution = useLazySelector(selectAllUtmsWithValue);
  const save = useSaveApplicant(logger);
  const [apply] = useSubmitTamloApplyMutation();

  return async ({ channel, shouldUpdatePII, ...applicant }: WalletApplication): Promise<string> => {
    if (shouldUpdatePII) await save(applicant);
    const { application_status } = await apply({
      // Whoever comes on their own may have an application, but for another product.
      application_id: channel === 'TAMLO_ORGANIC' ? undefined : getApplicationId(),
      attribution: getAttribution(),
      channel,
    })
      .unwrap()
      .catch((error: unknown) => {
        logger.error('Submit Wallet Application failed', { error });
        return failedToSend(error);
      });
    return application_status;
  };
}
