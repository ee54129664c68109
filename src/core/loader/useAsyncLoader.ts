import { useContext } from 'react';
import { LoaderContext } from './LoaderContext';
import type { LoaderOptions } from './useLoader';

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
