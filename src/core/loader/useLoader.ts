import { useContext, useEffect, useEffectEvent } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { LoaderContext, type LoadingText } from './LoaderContext';
import type { LoaderVariant } from './loaderRequests';

export interface LoaderOptions {
  loadingText?: LoadingText;
  variant?: LoaderVariant;
  iconName?: IconName;
  iconColor?: ColorKey;
  /** Lets the loader go at once when the work is done. */
  skipDelay?: boolean;
}

/** Shows the full-screen loader while `isLoading`. */
export function useLoader(options: LoaderOptions & { isLoading: boolean }): void {
  const { isLoading, variant = 'translucent', iconName, iconColor, skipDelay } = options;
  const { title, subtitle } = options.loadingText ?? {};
  const { showLoader, hideLoader } = useContext(LoaderContext);
  // Another icon alone doesn't make another request.
  const request = useEffectEvent((backdrop: LoaderVariant, text?: LoadingText) => {
    showLoader(backdrop, text, iconName, iconColor);
    return () => hideLoader(backdrop, skipDelay);
  });
  useEffect(() => {
    if (isLoading) return request(variant, title || subtitle ? { title, subtitle } : undefined);
  }, [isLoading, variant, title, subtitle]);
}
