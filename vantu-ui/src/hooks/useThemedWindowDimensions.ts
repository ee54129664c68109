import { useWindowDimensions } from 'react-native';
import { useDesignTheme } from '../theme/useDesignTheme';

/** The window as screens may use it: on a wide one they keep to a column in its middle. */
export function useThemedWindowDimensions() {
  const { breakpoints, screen } = useDesignTheme();
  const window = useWindowDimensions();
  const width = window.width >= breakpoints.desktop ? screen.width.desktop : window.width;
  return { width, height: window.height, layoutMarginHorizontal: (window.width - width) / 2 };
}
