/*
 * Repeats the items as often as their number calls for and leaves the rest to CarouselFrame.
 */
import { CarouselFrame } from './CarouselFrame';
import type { CarouselVariantProps } from './carouselProps';
import { getRepetitions } from './getRepetitions';

export const LoopingCarousel = <Item,>(props: CarouselVariantProps<Item>) => (
  <CarouselFrame {...props} repetitions={getRepetitions(props.data.length)} />
);
