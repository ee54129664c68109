import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { useThemedWindowDimensions } from '../hooks/useThemedWindowDimensions';
import { PullToRefresh } from '../molecules/PullToRefresh';
import { KEEPS_PAGE } from '../molecules/useRefresh';
import type { ProductName } from '../theme/productNames';
import { useDesignTheme } from '../theme/useDesignTheme';
import { ScreenFrame, type ScreenFrameProps } from './Layout';
import type { ScrollHandler } from './useScrollLayoutOnEndReached';

export interface ScrollLayoutProps extends ScreenFrameProps {
  withoutGutter?: boolean;
  /** Lets the customer pull the content down to fetch it anew. */
  enableRefresh?: boolean;
  onRefresh?: () => unknown;
  /** Without it the indicator shows until what `onRefresh` returns has settled. */
  refreshing?: boolean;
  product?: ProductName;
  scrollViewRef?: Ref<ScrollViewInstance>;
  scrollHandler?: ScrollHandler;
  bounces?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** Which children stay at the top while the others scroll under them. */
  stickyHeaderIndices?: number[];
}

/** A full screen whose content scrolls between its header and its footer. */
export function ScrollLayout(props: ScrollLayoutProps) {
  const { withoutGutter, enableRefresh, onRefresh, refreshing, product, children, ...rest } = props;
  const { scrollViewRef, scrollHandler, bounces, keyboardShouldPersistTaps, ...others } = rest;
  const { stickyHeaderIndices, ...frame } = others;
  const { spacing } = useDesignTheme();
  const { layoutMarginHorizontal } = useThemedWindowDimensions();
  const gutter = withoutGutter ? 0 : spacing.m;

  return (
    <ScreenFrame {...frame}>
      <ScrollView
        ref={scrollViewRef}
        // On a wide window the page scrolls wherever the pointer is, not only over the column.
        style={[KEEPS_PAGE, { marginHorizontal: -layoutMarginHorizontal }]}
        contentContainerStyle={{ flexGrow: 1, paddingHorizontal: gutter + layoutMarginHorizontal }}
        // Text without any control in it scrolls by the arrow keys.
        tabIndex={0}
        bounces={bounces}
        overScrollMode={bounces === false ? 'never' : 'auto'}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        stickyHeaderIndices={stickyHeaderIndices}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        refreshControl={
          enableRefresh ? (
            <PullToRefresh onRefresh={onRefresh} refreshing={refreshing} product={product} />
          ) : undefined
        }
      >
        {children}
      </ScrollView>
    </ScreenFrame>
  );
}
