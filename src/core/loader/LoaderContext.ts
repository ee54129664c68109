import { createContext } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { LoaderVariant } from './loaderRequests';

export interface LoadingText {
  title?: string;
  subtitle?: string;
}

export interface LoaderOverlay {
  /** Asks for the loader. Each request is ended by one `hideLoader` of the same variant. */
  showLoader: (
    variant: LoaderVariant,
    loadingText?: LoadingText,
    iconName?: IconName,
    iconColor?: ColorKey,
  ) => void;
  hideLoader: (variant: LoaderVariant, skipDelay?: boolean) => void;
}

export const LoaderContext = createContext<LoaderOverlay>({
  showLoader: () => {},
  hideLoader: () => {},
});
