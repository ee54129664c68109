import { getHeaderColor } from './getHeaderColor';
import { getSubtitle } from './getSubtitle';
import { renderNavigationHeader } from './renderNavigationHeader';
import type { HeaderRendererProps } from './screenOptions';

/** The header of most stacks: the way back, the title, and what the screen puts on the right. */
export function baseNavigationHeaderOptions({ navigation, options, back }: HeaderRendererProps) {
  const { headerShown = true, headerBackVisible = true, headerTransparent } = options;
  if (!headerShown) return null;
  const hasBackRoute = back !== undefined;
  return renderNavigationHeader({
    title: options.title,
    headerTitle: options.headerTitle,
    subtitle: getSubtitle(options),
    canGoBack: hasBackRoute && headerBackVisible,
    goBack: navigation.goBack,
    crossAsBack: options.presentation === 'containedModal',
    headerRight: options.headerRight?.({ canGoBack: hasBackRoute }),
    backgroundColor: getHeaderColor(options),
    headerTransparent,
    hideVantuLogo: headerTransparent,
    isInterstitial: options.isInterstitial,
    headerTestID: options.headerTestID,
  });
}
