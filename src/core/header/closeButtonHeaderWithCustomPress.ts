import { createNavigationCloseButton } from './createNavigationCloseButton';
import { renderNavigationHeader } from './renderNavigationHeader';
import type { HeaderRendererProps } from './screenOptions';

interface CustomPress {
  onPress: () => void;
  /** Adds the way back. */
  showHeaderLeft?: boolean;
}

/** Makes a header whose close button does what the screen says. */
export const closeButtonHeaderWithCustomPress =
  ({ onPress, showHeaderLeft = false }: CustomPress) =>
  ({ navigation, options }: HeaderRendererProps) =>
    renderNavigationHeader({
      title: options.title || ' ',
      headerTitle: options.headerTitle,
      canGoBack: showHeaderLeft,
      goBack: showHeaderLeft ? navigation.goBack : undefined,
      headerRight: createNavigationCloseButton({ onPress }),
    });
