import { useState } from 'react';
import { Animated, type LayoutChangeEvent, Platform } from 'react-native';

const heightOf = (event: LayoutChangeEvent) => event.nativeEvent.layout.height;

/** Follows how far a stack of cards within a scrolling page has come into sight. */
export function useCardStack() {
  const [scrolled] = useState(() => new Animated.Value(0));
  const [scrollHandler] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
      useNativeDriver: Platform.OS !== 'web',
    }),
  );
  const [viewHeight, setViewHeight] = useState(0);
  const [stackTop, setStackTop] = useState(0);
  const [cardSizes, setCardSizes] = useState<readonly number[]>([]);
  return {
    scrollHandler,
    cardSizes,
    swipeProgress: Animated.add(scrolled, viewHeight - stackTop),
    measureView: (event: LayoutChangeEvent) => setViewHeight(heightOf(event)),
    measureStack: (event: LayoutChangeEvent) => setStackTop(event.nativeEvent.layout.y),
    measureCard: (index: number) => (event: LayoutChangeEvent) => {
      const height = heightOf(event);
      setCardSizes((sizes) => Object.assign([...sizes], { [index]: height }));
    },
  };
}
