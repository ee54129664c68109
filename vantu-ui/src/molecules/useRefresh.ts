import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ProductName } from '../theme/productNames';

export interface RefreshOptions {
  /** May return a promise: the indicator then shows until it settles. */
  onRefresh?: () => unknown;
  /** Decides instead whether the indicator shows. */
  refreshing?: boolean;
}

/** `style` and `children` come from the scroll view that holds the control. */
export interface PullToRefreshProps extends RefreshOptions {
  product?: ProductName;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** For the scroll view: a browser would load the page anew when pulled beyond its top. */
export const KEEPS_PAGE = { overscrollBehaviorY: 'contain' } as ViewStyle;

export function useRefresh({ onRefresh, refreshing }: RefreshOptions) {
  const [isPending, setIsPending] = useState(false);
  const refresh = async () => {
    setIsPending(true);
    try {
      await onRefresh?.();
    } catch {
      // The content itself says what couldn't be loaded.
    }
    setIsPending(false);
  };
  return { isRefreshing: refreshing ?? isPending, refresh };
}
