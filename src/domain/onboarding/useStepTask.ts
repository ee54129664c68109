import { useNavigation } from '@react-navigation/native';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { baseLogger } from '@/core/logger/baseLogger';
import { useLazyDetermineState } from './nextScreen/determineState';
import { openOnboardingRoute } from './nextScreen/openOnboardingRoute';
import { useTellStepFailure } from './useTellStepFailure';

const onboardingLogger = baseLogger.extend('Onboarding');

/**
 * What a step's button does: once at a time, and after a failure, which the customer is told of, the
 * step is as it was.
 */
export function useStepTask<Arguments extends unknown[]>(
  task: (...values: Arguments) => Promise<unknown>,
  /** As operators know the failure of this step. */
  failureText = 'A step of the application failed',
  logger = onboardingLogger,
) {
  const navigation = useNavigation();
  const determineNext = useLazyDetermineState();
  const tellFailure = useTellStepFailure(async (application) =>
    openOnboardingRoute(navigation, await determineNext({ application })),
  );
  const { run, isBusy } = useUninterrupted();
  const runStep = (...values: Arguments) =>
    run(async () => {
      try {
        await task(...values);
      } catch (error) {
        logger.error(failureText, { error });
        await tellFailure(error);
      }
    });
  return [runStep, isBusy] as const;
}
