import { L2BackAction } from './L2BackAction';
import { renderNavigationHeader } from './renderNavigationHeader';
import type { HeaderRendererProps } from './screenOptions';

/** The way back alone, for a screen that starts with a search field. */
export const renderInvestSearchL2Header = ({ navigation, options }: HeaderRendererProps) =>
  renderNavigationHeader({
    canGoBack: false,
    headerLeft: <L2BackAction navigation={navigation} options={options} />,
    headerRight: options.headerRight?.({ canGoBack: false }),
  });
