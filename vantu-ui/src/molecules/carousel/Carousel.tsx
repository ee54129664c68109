import type { CarouselVariantProps } from './carouselProps';
import { LoopingCarousel } from './LoopingCarousel';
import { PagedCarousel } from './PagedCarousel';

export interface CarouselProps<Item> extends CarouselVariantProps<Item> {
  /** Goes on with the first item after the last one. */
  infinite?: boolean;
}

/** Items side by side, of which one at a time is in the middle of things. */
export const Carousel = <Item,>({ infinite = false, ...props }: CarouselProps<Item>) =>
  infinite ? <LoopingCarousel {...props} /> : <PagedCarousel {...props} />;
