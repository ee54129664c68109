/*
 * Maps a screen's options onto the lower form of the navigation bar, and fills in a back control
 * and a product title where the screen brings none of its own.
 */
import { HeaderProductTitle } from 'vantu-ui/organisms/header/HeaderProductTitle';
import { getSubtitle } from './getSubtitle';
import { L2BackAction } from './L2BackAction';
import { renderNavigationHeader } from './renderNavigationHeader';
import type { HeaderRendererProps } from './screenOptions';

/** The header of a product's second-level screens: the way back by name, and a large title below. */
export function renderL2ProductHeader({ navigation, options }: HeaderRendererProps) {
  // Only an undefined `headerTitle` falls back to `title`; an empty string stays empty.
  const { title, headerTitle = title, headerLeft, headerRight } = options;
  return renderNavigationHeader({
    isLowerHeader: true,
    canGoBack: false,
    headerLeft: headerLeft?.({ canGoBack: true }) ?? (
      <L2BackAction navigation={navigation} options={options} />
    ),
    // Handed over as a function, so the screen's part is made when the bar calls it.
    headerRight: () => headerRight?.({ canGoBack: false }),
    headerTitle:
      typeof headerTitle === 'function'
        ? headerTitle
        : () => <HeaderProductTitle title={headerTitle} subtitle={getSubtitle(options)} />,
  });
}
