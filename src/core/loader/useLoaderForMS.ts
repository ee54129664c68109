import { useContext } from 'react';
import { delay } from '@/core/time/delay';
import { LoaderContext } from './LoaderContext';
import type { LoaderOptions } from './useLoader';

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
