/*
 * Shows the items once, so a place in the strip equals its index.
 */
import { CarouselFrame } from './CarouselFrame';
import type { CarouselVariantProps } from './carouselProps';

export const PagedCarousel = <Item,>(props: CarouselVariantProps<Item>) => (
  <CarouselFrame {...props} repetitions={1} />
);
