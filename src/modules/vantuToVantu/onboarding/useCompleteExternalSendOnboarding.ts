import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingCommandCompleteExternalSendOnboardingMutation } from './onboardingCommands';
import { useWaitForBankingUser } from './useWaitForBankingUser';

const logger = new EnhancedLogger({ namespace: 'VantuToVantuSyncContactsModal', teamTag: 'MONEY' });

/** A failure doesn't hold the customer up: the next sync they ask for tries again. */
export function useCompleteExternalSendOnboarding() {
  const userId = useAppSelector(selectUserId);
  const [complete] = useBankingCommandCompleteExternalSendOnboardingMutation();
  const waitUntil = useWaitForBankingUser(userId);
  return async () => {
    try {
      await complete({ user_id: userId }).unwrap();
      await waitUntil((user) => user.is_vantu_to_vantu_external_onboarding_completed === true);
    } catch (error) {
      logger.error('Unable to complete the onboarding for sending to phone contacts', { error });
    }
  };
}
