import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import { crossSellBankingLogger as logger } from '@/domain/crossSell/crossSellLogger';
import { useOpenOutcome } from '@/domain/crossSell/outcomes';

/** Gives a function that covers the page until a submission has come to an end. */
export function useCrossSellWave(failureLog?: string) {
  const open = useOpenOutcome();
  return useSubmissionWave({
    logger,
    failureLog,
    onTimedOut: () => open({ route: 'CrossSellBankingApplicationError' }),
  });
}
