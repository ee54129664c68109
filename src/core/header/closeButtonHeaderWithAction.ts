import { createNavigationCloseButton } from './createNavigationCloseButton';
import { getSubtitle } from './getSubtitle';
import type { NavigationAction } from './leaveScreen';
import { renderNavigationHeader } from './renderNavigationHeader';
import type { HeaderRendererProps } from './screenOptions';

/** Makes a header whose close button takes the given step. */
export const closeButtonHeaderWithAction =
  (navigationAction: NavigationAction) =>
  ({ navigation, options }: HeaderRendererProps) =>
    renderNavigationHeader({
      title: options.title || ' ',
      headerTitle: options.headerTitle,
      subtitle: getSubtitle(options),
      canGoBack: false,
      headerRight: createNavigationCloseButton({ navigation, navigationAction }),
    });
