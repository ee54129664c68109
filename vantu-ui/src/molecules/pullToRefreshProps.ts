import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RefreshOptions } from '../hooks/useRefresh';
import type { ProductName } from '../theme/productNames';

/** `style` and `children` come from the scroll view that holds the control. */
export interface PullToRefreshProps extends RefreshOptions {
  product?: ProductName;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
