import { type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';
import { useReducedMotion } from '../../motion/useReducedMotion';
import type { CarouselHandle, CarouselScrollOptions, CarouselVariantProps } from './carouselProps';
import { useCarouselAutoScroll } from './useCarouselAutoScroll';
import { useCarouselEffects } from './useCarouselEffects';
import { useCarouselLogic } from './useCarouselLogic';
import { useCarouselScrollHandlers } from './useCarouselScrollHandlers';
import { useMouseDrag } from './useMouseDrag';

/**
 * Moves a strip that holds the items once or, to loop, several times. It always comes to rest
 * among the items in the middle, with others on both sides to go on to.
 */
export function useCarousel<Item>(props: CarouselVariantProps<Item>, repetitions: number) {
  const {
    data,
    itemWidth,
    isLoading,
    autoScroll = false,
    singleAdvance,
    initialIndex,
    ref,
  } = props;
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const [selectedIndex, setSelectedIndex] = useState(initialIndex ?? 0);
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const isMotionReduced = useReducedMotion();
  const total = data.length;
  const firstPlace = Math.floor(repetitions / 2) * total;
  const currentPlace = firstPlace + selectedIndex;

  const strip = useMemo(() => repeat(data, repetitions), [data, repetitions]);
  const stripItemWidth = useMemo(
    () =>
      typeof itemWidth === 'number' ? Math.min(itemWidth, room) : repeat(itemWidth, repetitions),
    [itemWidth, room, repetitions],
  );
  const getOriginalIndex = useCallback((place: number) => place % total, [total]);

  const logic = useCarouselLogic({ ...props, data: strip, itemWidth: stripItemWidth });
  const { findIndex, itemOffsets, scrollToOffset } = logic;
  const { setFinalIndex } = useCarouselEffects({
    ...props,
    selectedIndex,
    setSelectedIndex,
    scrollViewRef,
    getOriginalIndex,
  });
  const jumpTo = (place: number) => scrollToOffset(place, scrollViewRef.current, false);

  const { isMoving, startMove, hold, letGo, scrollHandlers } = useCarouselScrollHandlers({
    itemOffsets,
    findIndex,
    currentIndex: currentPlace,
    setFinalIndex: (place, isAuto) => {
      setFinalIndex(place, isAuto);
      const home = firstPlace + getOriginalIndex(place);
      if (home !== place) jumpTo(home);
    },
  });

  const scrollTo = useCallback(
    (index: number, options: CarouselScrollOptions = {}) => {
      const place = options.rawDisplayIndex ?? firstPlace + index;
      startMove(place, options.autoScroll === true);
      scrollToOffset(place, scrollViewRef.current, !isMotionReduced);
    },
    [firstPlace, startMove, scrollToOffset, isMotionReduced],
  );

  useCarouselImperativeHandle({ ref, scrollTo, selectedIndex, setSelectedIndex });
  useCarouselAutoScroll({
    // Nobody wants it to move on while they hold it; the wait begins when it rests again.
    autoScroll: autoScroll && !isLoading && !isMoving,
    dataLength: total,
    selectedIndex,
    scrollTo,
    infinite: repetitions > 1,
    currentDisplayIndex: currentPlace,
  });
  useMouseDrag({
    scrollViewRef,
    isMoving,
    hold,
    release: (offset, direction) => {
      letGo();
      const nearest = findIndex(offset);
      const next = Math.min(Math.max(currentPlace + direction, 0), strip.length - 1);
      const place = nearest === currentPlace || singleAdvance ? next : nearest;
      scrollTo(selectedIndex, { rawDisplayIndex: place });
    },
  });

  return {
    ...logic,
    scrollViewRef,
    selectedIndex,
    firstPlace,
    strip,
    scrollTo,
    scrollHandlers,
    /** Keeps items that were to fill the window inside a strip that has less room. */
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width } = nativeEvent.layout;
      // On a page that isn't shown a strip has no width.
      if (width > 0) setRoom(width - 2 * logic.paddingHorizontalSpacing);
    },
    /** Finds its item again once the strip has been laid out anew. */
    handleContentSizeChange: () => {
      if (!isMoving) jumpTo(currentPlace);
    },
  };
}

const repeat = <Element>(list: readonly Element[], times: number) =>
  Array.from({ length: times }, () => list).flat();

interface HandleParts {
  ref?: Ref<CarouselHandle>;
  scrollTo: CarouselHandle['scrollTo'];
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
}

function useCarouselImperativeHandle(parts: HandleParts) {
  const { ref, scrollTo, selectedIndex, setSelectedIndex } = parts;
  useImperativeHandle(
    ref,
    () => ({ scrollTo, setIndex: setSelectedIndex, getIndex: () => selectedIndex }),
    [scrollTo, selectedIndex, setSelectedIndex],
  );
}
