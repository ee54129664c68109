import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useTellFailure } from './useTellFailure';

/** Runs what a page's buttons do, one at a time, and says when it failed. */
export function useBusy(step: Parameters<typeof useTellFailure>[0]) {
  const tellFailure = useTellFailure(step);
  const { run, isBusy } = useUninterrupted();
  const runOrTell = (task: () => unknown) =>
    run(async () => {
      try {
        await task();
      } catch (error) {
        tellFailure(error);
      }
    });
  return { isBusy, run: runOrTell };
}
