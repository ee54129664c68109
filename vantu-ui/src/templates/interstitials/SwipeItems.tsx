/*
 * Renders the pages of a carousel at the interstitial's width and tracks which one is focused, so
 * that only that page's animation plays.
 */
import { useState } from 'react';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import {
  Carousel,
  type InterstitialCarouselProps,
} from '../../organisms/interstitial/body/Carousel';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { SwipeItem, type SwipeItemData } from './SwipeItem';

export interface SwipeItemsProps {
  itemsData: readonly SwipeItemData[];
  /** "l" for pages with large texts; one page may say otherwise by its `itemType`. */
  itemsType?: string;
  carouselPaginationColor?: InterstitialCarouselProps<SwipeItemData>['paginationColor'];
  testID?: string;
}

/** Pages as wide as the interstitial, one at a time. */
export function SwipeItems(props: SwipeItemsProps) {
  const { itemsData, itemsType = 'l', carouselPaginationColor = 'light', testID } = props;
  // Set by the carousel as the index changes; each page compares its own index with it.
  const [focusedIndex, setFocusedIndex] = useState(0);
  const { interstitials } = useDesignTheme();
  const window = useThemedWindowDimensions();
  // Never wider than the window: a theme width of 480 in a window of 390 gives 390.
  const width = Math.min(interstitials.width ?? window.width, window.width);
  // Item data overrides the type and colours before its spread, but not the width, focus and
  // testID after it.
  return (
    <Carousel
      flex={undefined}
      marginHorizontal="none"
      itemsData={itemsData}
      itemWidth={width}
      onIndexChange={setFocusedIndex}
      paginationColor={carouselPaginationColor}
      renderItem={({ item, index }) => (
        <SwipeItem
          itemType={itemsType === 'l' ? 'default' : itemsType}
          itemTitleColor="contentPrimary"
          itemSubtitleColor="contentSecondary"
          {...item}
          width={width}
          isFocused={index === focusedIndex}
          testID={`${testID}-item-${index}`}
        />
      )}
      testID={testID}
    />
  );
}
