import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { explainUnsent } from './submission/applicationInDoubt';

const logger = baseLogger.extend('Onboarding');

/**
 * What a step's button does: once at a time, and after a failure, which the customer is told of, the
 * step is as it was.
 */
export function useStepTask<Arguments extends unknown[]>(
  task: (...values: Arguments) => Promise<unknown>,
) {
  const dispatch = useAppDispatch();
  const { run, isBusy } = useUninterrupted();
  const runStep = (...values: Arguments) =>
    run(async () => {
      try {
        await task(...values);
      } catch (error) {
        logger.error('A step of the application failed', { error });
        dispatch(showErrorModal(explainUnsent(error)));
      }
    });
  return [runStep, isBusy] as const;
}
