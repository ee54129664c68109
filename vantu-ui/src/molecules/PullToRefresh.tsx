/*
 * Wraps React Native's `RefreshControl` and feeds it the state and the handler from `useRefresh`,
 * so the spinner follows `isRefreshing` rather than the `refreshing` prop directly.
 */
import { RefreshControl } from 'react-native';
import { useProductColor } from '../theme/getProductColor';
import { useDesignTheme } from '../theme/useDesignTheme';
import { type PullToRefreshProps, useRefresh } from './useRefresh';

/** The `refreshControl` of a scroll view, in the product's colour. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { onRefresh, refreshing, product = 'Brand', ...rest } = props;
  const { isRefreshing, refresh } = useRefresh({ onRefresh, refreshing });
  const { colors } = useDesignTheme();
  const { themeColorKey } = useProductColor({ product });
  const color = colors[themeColorKey];
  // Android reads `colors` and iOS `tintColor`, so the colour is given twice.
  return (
    <RefreshControl
      {...rest}
      refreshing={isRefreshing}
      onRefresh={refresh}
      colors={[color]}
      tintColor={color}
      progressBackgroundColor={colors.backgroundTertiary}
    />
  );
}
