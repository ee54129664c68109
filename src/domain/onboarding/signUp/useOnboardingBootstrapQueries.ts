import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useLazyGetProfileFeatureFlagsLimitedQuery } from '@/core/profile/profileQueries';

const logger = new EnhancedLogger({ namespace: 'Onboarding Bootstrap Queries', teamTag: 'SOAP' });

/** Gives a function that reads ahead what onboardings ask about someone who has just become a user. */
export function useOnboardingBootstrapQueries() {
  const [getFeatureFlags] = useLazyGetProfileFeatureFlagsLimitedQuery();

  const lazyCallOnboardingBootstrapQueries = async (isUser: boolean): Promise<void> => {
    if (!isUser) return;
    try {
      await getFeatureFlags();
    } catch (err) {
      const message = 'Error fetching profile feature flags';
      logger.error(message, { err });
      throw new Error(message);
    }
  };
  return { lazyCallOnboardingBootstrapQueries };
}
