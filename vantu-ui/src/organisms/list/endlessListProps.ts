import type { ReactElement, ReactNode, RefObject } from 'react';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { RefreshOptions } from '../../molecules/useRefresh';
import type { ProductName } from '../../theme/productNames';

export interface EndlessListProps<Item> extends RefreshOptions {
  items: readonly Item[];
  renderItem: (item: Item, index: number, isLast: boolean) => ReactElement | null;
  /** What a row says. With it, a browser draws only the rows near those in sight. */
  describeItem?: (item: Item) => string;
  keyExtractor: (item: Item, index: number) => string;
  /** Stands above the rows and scrolls with them. */
  header?: ReactElement | null;
  /** A page is on its way: the list ends with rows that load. */
  isFetching?: boolean;
  /** Stands for a row that loads. */
  placeholder?: ReactNode;
  /** Says that there is nothing to list. */
  empty?: ReactNode;
  /** Follows the last row once all that was asked for is there. */
  footer?: ReactNode;
  /** Says that the last page couldn't be fetched: below the rows, or in their place. */
  error?: ReactNode;
  /** Fetches the next page; leave it out once there is none. */
  onEndReached?: () => unknown;
  /** How near the end counts as reached, as a share of what is in sight. */
  endReachedThreshold?: number;
  product?: ProductName;
  /** False in a screen that scrolls as a whole. */
  scrollEnabled?: boolean;
  /** What scrolls there. With it, rows far out of sight are left out there, too. */
  scrollView?: RefObject<ScrollViewInstance | null>;
  onScroll?: ScrollViewProps['onScroll'];
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const END_REACHED_THRESHOLD = 0.4;
