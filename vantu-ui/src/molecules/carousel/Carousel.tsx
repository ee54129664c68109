/*
 * Draws a horizontal strip of items with dots below, either once through or looping. Both kinds
 * share one frame and differ only in how often the strip repeats its data. The frame leaves state
 * and movement to useCarousel, takes the platform's snapping from getSnapping, and sends a pressed
 * dot back through scrollTo.
 */
import { ScrollView } from 'react-native';
import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { CarouselPagination } from './CarouselPagination';
import type { CarouselVariantProps } from './carouselProps';
import { getSnapping } from './snapping';
import { useCarousel } from './useCarousel';

/**
 * Switching infinite on a mounted carousel swaps the component type, so React mounts it anew and
 * the selection starts over from initialIndex.
 */
export interface CarouselProps<Item> extends CarouselVariantProps<Item> {
  /** Goes on with the first item after the last one. */
  infinite?: boolean;
}

/** Items side by side, of which one at a time is in the middle of things. */
export const Carousel = <Item,>({ infinite = false, ...props }: CarouselProps<Item>) =>
  infinite ? <LoopingCarousel {...props} /> : <PagedCarousel {...props} />;

/**
 * One repetition makes firstPlace 0, so place and index are the same and no item is hidden. The
 * comma in the type parameter keeps TSX from reading it as a tag.
 */
const PagedCarousel = <Item,>(props: CarouselVariantProps<Item>) => (
  <CarouselFrame {...props} repetitions={1} />
);

/**
 * Two items are held five times, three or more three times, and a single one once, so it has
 * nothing to loop through.
 */
const LoopingCarousel = <Item,>(props: CarouselVariantProps<Item>) => (
  <CarouselFrame {...props} repetitions={getRepetitions(props.data.length)} />
);

/** As far as one swipe carries. */
const ITEMS_ON_EACH_SIDE = 3;

/** How many times a looping strip holds its items, so that no swipe reaches its ends. */
const getRepetitions = (count: number): number =>
  count < 2 ? 1 : 1 + 2 * Math.ceil(ITEMS_ON_EACH_SIDE / count);

interface CarouselFrameProps<Item> extends CarouselVariantProps<Item> {
  /** How many times the strip holds the items. */
  repetitions: number;
}

/** What paged and looping carousels draw: the strip, and the dots under it. */
function CarouselFrame<Item>({ repetitions, ...props }: CarouselFrameProps<Item>) {
  const {
    data,
    renderItem,
    height,
    isLoading,
    includePagination = true,
    testID,
    marginTop,
    marginBottom,
    marginHorizontal,
    singleAdvance,
    focusable,
    paginationColor,
    paginationMargin,
    getPaginationItemAccessibilityLabel,
  } = props;
  // Gets the props whole, since it also uses ones the frame doesn't draw with, such as ref and
  // autoScroll.
  const carousel = useCarousel(props, repetitions);
  const { gapSpacing, paddingHorizontalSpacing, getItemWidth, firstPlace } = carousel;
  // The bundler picks the module by platform: native snaps to the offsets, the web needs the start
  // padding instead.
  const snapping = getSnapping({
    itemOffsets: carousel.itemOffsets,
    paddingStart: paddingHorizontalSpacing,
    singleAdvance,
  });
  // A place counts through all copies, an index through the data. With two items held five times,
  // firstPlace is 4: place 5 has index 1 and is the live copy, as 5 - 4 = 1, while place 7 has
  // index 1 too but is hidden and inert. Copies share their items, so the place serves as the key.
  const items = carousel.strip.map((item, place) => ({ item, place, index: place % data.length }));

  return (
    <Box
      marginTop={marginTop}
      marginBottom={marginBottom}
      marginHorizontal={marginHorizontal}
      testID={testID}
    >
      <Box height={height}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEnabled={!isLoading}
          scrollEventThrottle={16}
          tabIndex={focusable ? 0 : undefined}
          {...snapping.strip}
          {...carousel.scrollHandlers}
          ref={carousel.scrollViewRef}
          testID={`${testID}-strip`}
          onLayout={carousel.handleLayout}
          onContentSizeChange={carousel.handleContentSizeChange}
          contentContainerStyle={{ gap: gapSpacing, paddingHorizontal: paddingHorizontalSpacing }}
        >
          {items.map(({ item, place, index }) => (
            <Box
              key={place}
              width={getItemWidth(place)}
              style={snapping.itemStyle}
              {...(place - firstPlace !== index && { 'aria-hidden': true, inert: true })}
            >
              {renderItem({ item, index })}
            </Box>
          ))}
          {isLoading && data.length === 0 ? (
            <Skeleton width={getItemWidth(0)} height={height} borderRadius={16} />
          ) : null}
        </ScrollView>
      </Box>
      {includePagination && data.length > 1 ? (
        <CarouselPagination
          total={data.length}
          selectedIndex={carousel.selectedIndex}
          onPress={carousel.scrollTo}
          paginationColor={paginationColor}
          paginationMargin={paginationMargin}
          getPaginationItemAccessibilityLabel={getPaginationItemAccessibilityLabel}
          testID={testID}
        />
      ) : null}
    </Box>
  );
}
