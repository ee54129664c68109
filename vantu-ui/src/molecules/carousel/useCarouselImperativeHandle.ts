import { type Ref, useImperativeHandle } from 'react';
import type { CarouselHandle } from './carouselProps';

interface HandleParts {
  ref?: Ref<CarouselHandle>;
  scrollTo: CarouselHandle['scrollTo'];
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
}

export function useCarouselImperativeHandle(parts: HandleParts) {
  const { ref, scrollTo, selectedIndex, setSelectedIndex } = parts;
  useImperativeHandle(
    ref,
    () => ({ scrollTo, setIndex: setSelectedIndex, getIndex: () => selectedIndex }),
    [scrollTo, selectedIndex, setSelectedIndex],
  );
}
