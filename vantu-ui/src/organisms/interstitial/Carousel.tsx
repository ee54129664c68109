/*
 * Wraps the kit's carousel in a box and hands the item renderer the product from the context, so
 * it throws outside a `ProductProvider`. The carousel's own settings are picked out of the props
 * and passed on, and what remains styles the box. Single advance, the pagination colour and the
 * item width have defaults here.
 */
import type { ReactNode, Ref } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { Carousel as KitCarousel } from '../../molecules/carousel/Carousel';
import type { CarouselHandle, CarouselVariantProps } from '../../molecules/carousel/carouselProps';
import type { ProductName } from '../../theme/productNames';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { useProductContext } from './ProductProvider';

type SharedProps =
  | 'includePagination'
  | 'paginationColor'
  | 'paginationMargin'
  | 'getPaginationItemAccessibilityLabel'
  | 'onIndexChange';

export interface InterstitialCarouselProps<Item>
  extends Omit<BoxProps, 'ref'>,
    Pick<CarouselVariantProps<Item>, SharedProps> {
  itemsData: readonly Item[];
  renderItem: (params: { item: Item; index: number; product: ProductName }) => ReactNode;
  /**
   * When absent, the theme's interstitial width, but no more than the window's: with 500 in the
   * theme, a window of 390 gives 390 and one of 800 gives 500. A theme without a width gives the
   * window's.
   */
  itemWidth?: CarouselVariantProps<Item>['itemWidth'];
  carouselHeight?: number;
  carouselSingleAdvance?: boolean;
  carouselAnalytics?: CarouselVariantProps<Item>['analytics'];
  /**
   * Reaches the inner carousel, not the box; hence `ref` is omitted from `BoxProps`.
   */
  ref?: Ref<CarouselHandle>;
}

/** A carousel whose items know the page's product. */
export function Carousel<Item>(props: InterstitialCarouselProps<Item>) {
  const {
    itemsData,
    renderItem,
    itemWidth,
    carouselHeight,
    carouselSingleAdvance = true,
    carouselAnalytics,
    onIndexChange,
    includePagination,
    paginationColor = 'light',
    paginationMargin,
    getPaginationItemAccessibilityLabel,
    testID,
    ref,
    ...box
  } = props;
  const product = useProductContext();
  const { interstitials } = useDesignTheme();
  const { width } = useThemedWindowDimensions();
  // `testID` is taken out of `box`, so only the inner carousel gets one, with a suffix.
  return (
    <Box flex={1} marginHorizontal="m" {...box}>
      <KitCarousel
        ref={ref}
        data={itemsData}
        renderItem={(params) => renderItem({ ...params, product })}
        itemWidth={itemWidth ?? Math.min(interstitials.width ?? width, width)}
        height={carouselHeight}
        singleAdvance={carouselSingleAdvance}
        analytics={carouselAnalytics}
        onIndexChange={onIndexChange}
        includePagination={includePagination}
        paginationColor={paginationColor}
        paginationMargin={paginationMargin}
        getPaginationItemAccessibilityLabel={getPaginationItemAccessibilityLabel}
        marginBottom="none"
        testID={`${testID}-carousel`}
      />
    </Box>
  );
}
