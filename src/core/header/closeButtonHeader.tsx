import { createNavigationCloseButton } from './createNavigationCloseButton';
import { getHeaderColor } from './getHeaderColor';
import { getSubtitle } from './getSubtitle';
import { renderNavigationHeader } from './renderNavigationHeader';
import type { HeaderRendererProps } from './screenOptions';

/** Title and close button, and no way back. */
export function closeButtonHeader({ navigation, options }: HeaderRendererProps) {
  const backgroundColor = getHeaderColor(options);
  return renderNavigationHeader({
    title: options.title || ' ',
    headerTitle: options.headerTitle,
    subtitle: getSubtitle(options),
    canGoBack: false,
    headerTransparent: options.headerTransparent,
    backgroundColor,
    headerRight: createNavigationCloseButton({ navigation, dark: backgroundColor !== undefined }),
  });
}
