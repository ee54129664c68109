import { useContext } from 'react';
import { delay } from '@/core/time/delay';
import { LoaderContext, type LoaderOptions } from './useLoader';

/** Wraps a task so that the loader shows until it is done or has failed. */
export function useAsyncLoader<Arguments extends unknown[], Result>(
  task: (...values: Arguments) => Promise<Result>,
  options: Omit<LoaderOptions, 'skipDelay'> = {},
) {
  const { variant = 'translucent', loadingText, iconName, iconColor } = options;
  const { showLoader, hideLoader } = useContext(LoaderContext);
  return async (...values: Arguments): Promise<Result> => {
    showLoader(variant, loadingText, iconName, iconColor);
    try {
      return await task(...values);
    } finally {
      hideLoader(variant);
    }
  };
}

/** Gives a function that shows the loader for a fixed time and resolves at its end. */
export function useLoaderForMS(
  durationMs: number,
  options: Pick<LoaderOptions, 'variant' | 'loadingText' | 'iconName'> = {},
) {
  const { variant = 'translucent', loadingText, iconName } = options;
  const { showLoader, hideLoader } = useContext(LoaderContext);
  return async (): Promise<void> => {
    showLoader(variant, loadingText, iconName);
    await delay(durationMs);
    hideLoader(variant);
  };
}
