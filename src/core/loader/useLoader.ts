import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';

/** The loader's backdrops. */
export type LoaderVariant = 'opaque' | 'translucent' | 'transparent';

export interface LoadingText {
  title?: string;
  subtitle?: string;
}

export interface WaveOptions {
  loadingText?: string;
  /** Shown at the end in place of the loading text. */
  finishedText?: string;
  color: ColorKey;
}

export interface LoaderOverlay extends WaveOverlay {
  /** Asks for the loader. Each request is ended by one `hideLoader` of the same variant. */
  showLoader: (
    variant: LoaderVariant,
    loadingText?: LoadingText,
    iconName?: IconName,
    iconColor?: ColorKey,
  ) => void;
  hideLoader: (variant: LoaderVariant, skipDelay?: boolean) => void;
}

/** The wave that covers the app while an application is decided. */
export interface WaveOverlay {
  showWaveLoader: (options: WaveOptions) => void;
  /** An empty text lets the wave end without one. */
  setWaveLoaderFinishedText: (finishedText: string) => void;
  /** Lets the wave end, then runs the function given, and only then takes the wave away. */
  hideWaveLoader: (onEnded?: () => void) => void;
}

export const LoaderContext = createContext<LoaderOverlay>({
  showLoader: () => {},
  hideLoader: () => {},
  showWaveLoader: () => {},
  setWaveLoaderFinishedText: () => {},
  hideWaveLoader: () => {},
});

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

export const useWaveLoader = (): WaveOverlay => useContext(LoaderContext);

/** For a screen that is only a waiting point: the loader covers it while it is on top. */
export function useLoaderOnFocus(options: LoaderOptions): void {
  useLoader({ ...options, isLoading: useIsFocused() });
}
