import { LOGGER_FIELDS_TO_PRESERVE } from '@/core/logger/EnhancedLogger';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';

/** Gives the way out of the application, whose log then no longer speaks of this applicant. */
export function useExitOnboardBanking() {
  const { exitOnboarding } = useExitOnboarding();
  return () => {
    logger.info('Exiting banking onboarding v2');
    exitOnboarding();
    logger.resetContext({ preserveFields: LOGGER_FIELDS_TO_PRESERVE });
  };
}
