/*
 * Runs a single task behind a waiting page: start the application if there is none yet, then open
 * the next screen. The application id and the campaign data are fetched from the store by getters
 * inside the task.
 */
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { baseLogger } from '@/core/logger/baseLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditScoreOnboardingApplicationId } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { useOpenNextCreditScoreScreen } from '@/domain/creditInsights/nextCreditScoreScreen';
import { useStartCreditScoreApplication } from '@/domain/creditInsights/useStartCreditScoreApplication';
import '../strings';

const logger = baseLogger.extend('Credit Score');

/** Begins the application of those of whom something is known, and asks for the rest. */
export function CreditScoreOnboardingStartApplicationScreen() {
  const getApplicationId = useLazySelector(selectCreditScoreOnboardingApplicationId);
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const start = useStartCreditScoreApplication();
  const openNext = useOpenNextCreditScoreScreen();
  return (
    <WaitingStep
      task={async () => {
        try {
          // With an application id in the store, start is skipped, so coming here again doesn't
          // begin a second application. It is awaited because the next screen should be chosen
          // only once the application has begun.
          if (!getApplicationId()) await start({ attribution: getUtms() });
          await openNext({ isReplaced: true });
        } catch (error) {
          logger.error('unexpected error when starting application for profile user flow', {
            error,
          });
          // Thrown on after logging so that the task rejects. Swallowed here, a failed start would
          // look to WaitingStep like a finished one.
          throw error;
        }
      }}
      failedTitle={templateTs1('creditScoreStartFailedTitle')}
      productType={PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS}
      testID="credit-score-start-application"
    />
  );
}
