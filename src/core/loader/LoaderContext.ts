import { createContext } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { LoaderVariant } from './loaderRequests';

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
